import { hapticTap } from '@platform/hapticTap';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Accordion } from './Accordion';

jest.mock('@platform/hapticTap', () => ({ hapticTap: jest.fn() }));

const title = (name: string) => screen.getByRole('button', { name });
const tap = (name: string) => userEvent.setup().press(title(name));
const told = jest.fn();

function Groups() {
  const [open, setOpen] = useState('UPI');
  return ['UPI', 'Card'].map(name => (
    <Accordion
      key={name}
      accordionTitle={name}
      triggerOpen={open === name}
      onPress={isOpen => {
        told(name, isOpen);
        setOpen(isOpen ? name : '');
      }}
    />
  ));
}

it('keeps one section open, and tells of taps alone', async () => {
  await renderWithTheme(<Groups />);
  expect(title('UPI')).toBeExpanded();
  expect(hapticTap).not.toHaveBeenCalled();

  await tap('Card');
  expect(title('Card')).toBeExpanded();
  expect(title('UPI')).toBeCollapsed();
  await tap('Card');
  expect(title('Card')).toBeCollapsed();
  expect(told.mock.calls).toEqual([
    ['Card', true],
    ['Card', false],
  ]);
  expect(hapticTap).toHaveBeenCalledTimes(2);
});

it('follows taps alone when its owner has no say', async () => {
  await renderWithTheme(<Accordion accordionTitle="Policies" isDefaultStateOpen />);
  expect(title('Policies')).toBeExpanded();
  await tap('Policies');
  expect(title('Policies')).toBeCollapsed();
});
