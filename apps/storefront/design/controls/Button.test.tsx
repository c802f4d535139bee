import { act, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { renderWithTheme } from '../testing/renderWithTheme';
import { Button } from './Button';

const setType = (fontScale: number) => {
  const window = { width: 390, height: 800, scale: 1, fontScale };
  return act(async () => Dimensions.set({ window, screen: window }));
};

it('grows with the phone’s type, so that its label isn’t cut', async () => {
  await setType(1);
  await renderWithTheme(<Button style={{ height: 40, maxWidth: 160 }}>Add to cart</Button>);
  const shape = () => StyleSheet.flatten(screen.getByRole('button').props.style);
  expect(shape()).toMatchObject({ height: 40, maxWidth: 160 });
  await setType(1.5);
  expect(shape()).toMatchObject({ height: 'auto', minHeight: 60, maxWidth: 240 });
});
