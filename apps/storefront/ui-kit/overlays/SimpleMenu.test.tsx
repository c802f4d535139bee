import { passTime } from '@storefront/design/testing/passTime';
import { pressBack } from '@storefront/design/testing/pressBack';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { type HostInstance, Text, View } from 'react-native';
import { SimpleMenu } from './SimpleMenu';

jest.useFakeTimers();

// Tests lay nothing out, so overlays start in the window's corner.
jest.spyOn(View.prototype as HostInstance, 'measure').mockImplementation(tell => tell(0, 0, 0, 0, 0, 0));
const anchor = { measure: tell => tell(0, 0, 24, 24, 300, 100) } as HostInstance;

const onClose = jest.fn();
async function open() {
  await renderWithTheme(
    <SimpleMenu anchorEl={anchor} onClose={onClose}>
      <Text>Clear cart</Text>
    </SimpleMenu>,
  );
  await passTime(100);
}

beforeEach(() => jest.clearAllMocks());

it('closes at once by the back key', async () => {
  await open();
  await pressBack();
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('closes after its motion by a press elsewhere, and leaves the back key alone meanwhile', async () => {
  await open();
  await fireEvent.press(screen.getByTestId('menu-overlay'));
  await pressBack();
  expect(onClose).not.toHaveBeenCalled();
  await passTime(200);
  expect(onClose).toHaveBeenCalledTimes(1);
});
