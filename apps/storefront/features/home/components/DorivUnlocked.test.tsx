import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { fireEvent, screen } from '@testing-library/react-native';
import { DorivUnlocked } from './DorivUnlocked';

const seen = jest.spyOn(Analytics, 'impressionEvent').mockImplementation();
const clicked = jest.spyOn(Analytics, 'clickEvent').mockImplementation();

it('celebrates once, and closes by a press on its text', async () => {
  await renderWithTheme(<DorivUnlocked storeName="Kiln" />);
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
