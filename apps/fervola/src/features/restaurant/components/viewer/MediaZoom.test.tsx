import { render, screen } from '@testing-library/react-native';
import { MediaZoom } from './MediaZoom';

it('leaves a press to the button of a video, though no finger stands still', async () => {
  await render(<MediaZoom />);
  const view = screen.getByTestId('mediaZoom').props;

  function takesMoveTo(currentPageX: number) {
    const finger = { touchActive: true, currentTimeStamp: currentPageX, currentPageX, currentPageY: 0 };
    const event = {
      touchHistory: {
        numberActiveTouches: 1,
        indexOfSingleActiveTouch: 0,
        mostRecentTimeStamp: currentPageX,
        touchBank: [{ ...finger, previousPageX: 0, previousPageY: 0 }],
      },
    };
    view.onMoveShouldSetResponderCapture(event);
    return view.onMoveShouldSetResponder(event);
  }
  expect(takesMoveTo(0.5)).toBe(false);
  expect(takesMoveTo(20)).toBe(true);
});
