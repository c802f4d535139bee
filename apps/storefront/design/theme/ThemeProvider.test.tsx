import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { generateTheme } from './generateTheme';
import { ThemeProvider } from './ThemeProvider';
import { ThemeRegistry } from './ThemeRegistry';
import { useTheme } from './useTheme';

function Probe() {
  const { type, value } = useTheme();
  return <Text testID="theme">{`${type} ${value['color-primary']}`}</Text>;
}
const drawn = () => screen.getByTestId('theme').props.children;

const shop = (name: string) => (
  <ThemeProvider theme={name}>
    <Probe />
  </ThemeProvider>
);

describe('ThemeProvider', () => {
  it('takes up a theme that is registered anew under its name', async () => {
    ThemeRegistry.add('constructor', generateTheme({ primaryColor: '#111111' }, 'light'));
    const { rerender } = await render(shop('constructor'));
    expect(drawn()).toBe('constructor #111111');

    ThemeRegistry.add('constructor', generateTheme({ primaryColor: '#222222' }, 'light'));
    await rerender(shop('constructor'));
    expect(drawn()).toBe('constructor #222222');
  });

  it('gives the light theme for an unknown name, and where there is no provider', async () => {
    const { rerender } = await render(shop('no such store'));
    expect(drawn()).toBe('light #B52A6B');
    await rerender(<Probe />);
    expect(drawn()).toBe('light #B52A6B');
  });
});
