import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithTheme } from '../testing/renderWithTheme';
import { Text } from '../text/Text';
import { CheckBox } from './CheckBox';

it('changes by its box and by its label, but not by a link in that', async () => {
  const onChange = jest.fn();
  const open = jest.fn();
  await renderWithTheme(
    <CheckBox onChange={onChange}>
      <Text>
        I agree to the <Text onPress={open}>terms</Text>
      </Text>
    </CheckBox>,
  );
  await fireEvent.press(screen.getByRole('checkbox'));
  await fireEvent.press(screen.getByText(/I agree/));
  expect(onChange).toHaveBeenCalledTimes(2);

  await fireEvent.press(screen.getByText('terms'));
  expect(open).toHaveBeenCalledTimes(1);
  expect(onChange).toHaveBeenCalledTimes(2);
});
