import { fireEvent, render, screen } from '@testing-library/react-native';
import { SvgIcon } from './SvgIcon';

describe('SvgIcon', () => {
  it('is pressable with onPress, its drawing under an id of its own', async () => {
    const onPress = jest.fn();
    await render(<SvgIcon icon="Close" testID="close" onPress={onPress} />);
    await fireEvent.press(screen.getByTestId('close'));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(screen.getByTestId('close-icon')).toBeTruthy();
  });

  it.each(['NoSuchIcon', 'constructor'])('draws nothing for %s', async icon => {
    await render(<SvgIcon icon={icon} testID="icon" />);
    expect(screen.queryByTestId('icon')).toBeNull();
  });
});
