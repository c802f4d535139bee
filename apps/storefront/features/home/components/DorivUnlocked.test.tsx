import { useIsFocused } from '@react-navigation/native';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DorivUnlocked } from './DorivUnlocked';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
}));
const events = recordEvents();

it('celebrates once, and closes by a press on its text', async () => {
  // A link has opened another screen over the home.
  jest.mocked(useIsFocused).mockReturnValueOnce(false);
  await renderWithTheme(<DorivUnlocked storeName="Kiln" />);
  expect(screen.queryByText('Congratulations!')).toBeNull();
  await screen.rerender(<DorivUnlocked storeName="Kiln & Co" />);
  await fireEvent.press(screen.getByText('Congratulations!'));
  expect(screen.queryByText('Congratulations!')).toBeNull();

  await screen.unmount();
  await renderWithTheme(<DorivUnlocked storeName="Kiln" />);
  expect(screen.queryByText('Congratulations!')).toBeNull();
  await waitFor(() => expect(events()).toHaveLength(3));
  const seen = {
    action: 'impression',
    category: 'unlocking_doriv',
    context: `{"text":" was unlocked for you because you interacted with Kiln's kivo site"}`,
  };
  expect(events()).toMatchObject([seen, { action: 'click', category: 'close_the_lottie' }, seen]);
});
