import { act, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { renderWithTheme } from '../testing/renderWithTheme';
import { Input } from './Input';

const field = () => screen.getByLabelText('Pincode');
const draw = (props: ComponentProps<typeof Input>) => renderWithTheme(<Input label="Pincode" {...props} />);

it('counts what is typed, up to the maximum', async () => {
  await draw({ maxLength: 6, showCounter: true, defaultValue: '56' });
  expect(screen.getByText('2/6')).toBeOnTheScreen();
  await userEvent.setup().type(field(), '000123');
  expect(screen.getByText('6/6')).toBeOnTheScreen();
});

it('takes a text without a digit or a point as none when it is numeric', async () => {
  const onChangeText = jest.fn();
  await draw({ isNumeric: true, onChangeText });
  const user = userEvent.setup();
  await user.paste(field(), 'abc');
  expect(onChangeText).toHaveBeenLastCalledWith('');
  expect(field()).toHaveDisplayValue('');
  await user.paste(field(), '12 km');
  expect(onChangeText).toHaveBeenLastCalledWith('12 km');
});

it('is emptied through its reference, counter included', async () => {
  const ref = createRef<TextInputInstance>();
  await draw({ ref, maxLength: 6, showCounter: true, defaultValue: '560001' });
  await act(async () => ref.current?.clear());
  expect(field()).toHaveDisplayValue('');
  expect(screen.getByText('0/6')).toBeOnTheScreen();
});
