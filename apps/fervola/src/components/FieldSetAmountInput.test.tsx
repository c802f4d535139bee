import { BaseTheme } from '@foundation/theme/BaseTheme';
import { ThemeProvider } from '@foundation/theme/ThemeProvider';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FieldSetAmountInput } from './FieldSetAmountInput';

const input = () => screen.getByTestId('AMOUNT_FIELD_SET_INPUT');

async function open(initialValue?: number) {
  const onChange = jest.fn();
  const onSubmit = jest.fn();
  await render(
    <ThemeProvider theme={BaseTheme} colorMode="light">
      <FieldSetAmountInput
        label="Amount"
        initialValue={initialValue}
        minAmount={1}
        maxAmount={499}
        onChange={onChange}
        onSubmit={onSubmit}
        submitLabel="Next"
      />
    </ThemeProvider>,
  );
  return { onChange, onSubmit };
}

// The same number is checked, shown, reported and paid.
it.each([
  { typed: '123', shown: '123', paid: 123 },
  { typed: '250.75', shown: '250.', paid: 250 },
  { typed: '₹ 40 only', shown: '40', paid: 40 },
  { typed: '1,250.00', shown: '1,250.', told: 1250 },
  { typed: '1234567', shown: '12,34,567', told: 1234567 },
  { typed: '₹900', shown: '900', told: 900 },
])('$typed is ₹$shown', async ({ typed, shown, paid, told = paid }) => {
  const { onChange, onSubmit } = await open();
  await fireEvent.changeText(input(), typed);
  expect(input().props.value).toBe(shown);
  expect(onChange).toHaveBeenLastCalledWith(told);
  expect(!screen.queryByText('Value should be in range 1-499')).toBe(!!paid);
  await fireEvent(input(), 'submitEditing');
  if (paid) expect(onSubmit).toHaveBeenCalledWith(paid);
  else expect(onSubmit).not.toHaveBeenCalled();
});

// A phone tells of each key, with the text as it was last shown.
it.each([
  { keys: '250.75', shown: '250.', amount: 250 },
  { keys: '1250.50', shown: '1,250.', amount: 1250 },
  { keys: '1250.<0', shown: '12,500', amount: 12500 },
  { keys: '0.50', shown: '.', amount: 0 },
])('takes $amount from $keys, key by key', async ({ keys, shown, amount }) => {
  const { onChange } = await open();
  for (const key of keys) {
    const { value } = input().props;
    await fireEvent.changeText(input(), key === '<' ? value.slice(0, -1) : value + key);
  }
  expect(input().props.value).toBe(shown);
  expect(onChange).toHaveBeenLastCalledWith(amount);
});

it('refuses an amount that would start with a zero', async () => {
  const { onChange } = await open(105);
  await fireEvent.changeText(input(), '05');
  expect(input().props.value).toBe('105');
  expect(onChange).not.toHaveBeenCalled();
});
