import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ComponentProps, createRef, useLayoutEffect, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { Portal } from '../Portal';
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

it('goes back to its value when the owner turns a change down', async () => {
  await draw({ value: '560001' });
  await userEvent.setup().paste(field(), '5600012');
  await waitFor(() => expect(field()).toHaveDisplayValue('560001'));
});

let shown: string[] | undefined;

function Watcher() {
  useLayoutEffect(() => {
    shown?.push(field().props.value);
  });
  return null;
}

function Sheet() {
  const [pincode, setPincode] = useState('5');
  return (
    <Portal>
      <Input label="Pincode" value={pincode} onChangeText={setPincode} accessoryRight={() => <Watcher />} />
    </Portal>
  );
}

// The phone would take the old text for a correction, and drop what was typed meanwhile.
it('never draws the old text after a change, though an overlay hears of the new value late', async () => {
  await renderWithTheme(<Sheet />);
  shown = [];
  await fireEvent.changeText(field(), '56');
  expect(shown).toContain('56');
  expect(shown).not.toContain('5');
});
