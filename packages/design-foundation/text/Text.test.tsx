import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { BaseTheme } from '../theme/BaseTheme';
import { ThemeProvider } from '../theme/ThemeProvider';
import { Text } from './Text';

const drawnStyle = () => StyleSheet.flatten(screen.getByTestId('text-container').props.style);

describe('Text', () => {
  it('draws a variant in the face of the host app, without thickening it on Android', async () => {
    await render(<Text variant="header_H5">Menu</Text>);
    expect(drawnStyle()).toMatchObject({ fontFamily: 'Gilroy-Bold-Rupee', fontSize: 16, lineHeight: 20 });
    expect(drawnStyle()).not.toHaveProperty('fontWeight');
  });

  const colors = [
    { name: 'a colour of the theme', color: 'text_Med_Emphasis', drawn: 'rgba(255, 255, 255, 0.6)' },
    { name: 'a colour text of a server', color: '#1B9A6B', drawn: '#1B9A6B' },
    { name: 'none for a text that is no colour', color: 'text_Unheard_Of', drawn: undefined },
  ];
  it.each(colors)('draws $name', async ({ color, drawn }) => {
    await render(
      <ThemeProvider theme={BaseTheme} colorMode="dark">
        <Text color={color}>Menu</Text>
      </ThemeProvider>,
    );
    expect(drawnStyle().color).toBe(drawn);
  });

  it('draws a variant that the theme lacks like body text', async () => {
    await render(<Text variant={'V9.body' as 'body_B3_Reg'}>Menu</Text>);
    expect(drawnStyle().fontSize).toBe(13);
  });
});
