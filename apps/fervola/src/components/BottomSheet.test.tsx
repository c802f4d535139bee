import '@fervola/testing/host';

import { BottomSheetUtils, bottomSheetRef } from '@fervola/shell/bottomSheet';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { ThemeProvider } from '@foundation/theme/ThemeProvider';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { BottomSheet } from './BottomSheet';

beforeEach(async () => {
  await render(
    <ThemeProvider theme={BaseTheme} colorMode="light">
      <BottomSheet ref={bottomSheetRef} />
    </ThemeProvider>,
  );
});

it('closes by the back key, and on its way down leaves the key to the screen beneath', async () => {
  const leaveScreen = jest.fn();
  const subscription = DeviceEventEmitter.addListener('hardwareBackPress', leaveScreen);
  const onCloseEnds = jest.fn();
  await act(() => BottomSheetUtils.openModal(<Text>Terms</Text>, { onCloseEnds }));
  const pressBack = async () => fireEvent(screen.getByTestId('overlayPress'), 'requestClose');

  await pressBack();
  expect(leaveScreen).not.toHaveBeenCalled();
  expect(BottomSheetUtils.isModalOpen()).toBe(true);

  await pressBack();
  expect(leaveScreen).toHaveBeenCalledTimes(1);
  expect(BottomSheetUtils.isModalOpen()).toBe(false);
  expect(onCloseEnds).toHaveBeenCalledTimes(1);
  subscription.remove();
});

it('takes nothing over from the sheet that it replaces, and ends that', async () => {
  const onCloseEnds = jest.fn();
  await act(() => BottomSheetUtils.openModal(<Text>Terms</Text>, { isCrossVisible: false, onCloseEnds }));
  await act(() => BottomSheetUtils.openModal(<Text>Your bill</Text>));
  expect(onCloseEnds).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Your bill')).toBeTruthy();
  expect(screen.getByTestId('bottom-sheet-cancel')).toBeTruthy();
});

it('stands on the keyboard, whoever opens it', async () => {
  await act(() => BottomSheetUtils.openModal(<Text>Terms</Text>));
  const window = screen.getByTestId('bottomSheet').parent as never;
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  await fireEvent(window, 'layout', { persist() {}, nativeEvent: { layout } });
  await act(async () =>
    DeviceEventEmitter.emit('keyboardDidShow', { duration: 0, endCoordinates: { screenY: 500 } }),
  );
  expect(window).toHaveStyle({ paddingBottom: 300 });
});
