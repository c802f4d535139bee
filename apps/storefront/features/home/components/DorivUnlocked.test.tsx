import { useIsFocused } from '@react-navigation/native';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { fireEvent, screen } from '@testing-library/react-native';
import { DorivUnlocked } from './DorivUnlocked';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
}));
const seen = jest.spyOn(Analytics, 'impressionEvent').mockImplementation();
const clicked = jest.spyOn(Analytics, 'clickEvent').mockImplementation();

it('celebrates once, and closes by a press on its text', async () => {
  // A link has opened another screen over the home.
  jest.mocked(useIsFocused).mockReturnValueOnce(false);
  await renderWithTheme(<DorivUnlocked storeName="Kiln" />);
  expect(screen.queryByText('Congratulations!')).toBeNull();
  await screen.rerender(<DorivUnlocked storeName="Kiln & Co" />);
  await fireEvent.press(screen.getByText('Congratulations!'));
  expect(screen.queryByText('Congratulations!')).toBeNull();
  expect(clicked.mock.calls).toEqual([[{ category: 'close_the_lottie' }]]);

  await screen.unmount();
  await renderWithTheme(<DorivUnlocked storeName="Kiln" />);
  expect(screen.queryByText('Congratulations!')).toBeNull();
  expect(seen.mock.calls).toEqual(
    Array(2).fill([
      {
        category: 'unlocking_doriv',
        context: `{"text":" was unlocked for you because you interacted with Kiln's kivo site"}`,
      },
    ]),
  );
});
