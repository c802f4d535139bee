import { generateTheme, type ThemeTokens } from './generateTheme';

describe('generateTheme', () => {
  const light = generateTheme({}, 'light');

  // Colours that screens, servers and pictures rely on.
  const known: [keyof ThemeTokens, string][] = [
    ['color-basic-0', '#FFFFFF'],
    ['color-basic-5', '#F2F3F3'],
    ['color-basic-15', '#D9DADB'],
    ['color-basic-75', '#414449'],
    ['color-basic-100', '#02060C'],
    ['color-basic-alpha-45', 'rgba(2, 6, 12, 0.45)'],
    ['color-critical-25', '#FAEBE9'],
    ['color-positive-25', '#EDF6F0'],
    ['color-positive-400', '#6EB888'],
    ['color-warning-25', '#FFFAE8'],
    ['color-warning-500', '#FCCD16'],
  ];
  it.each(known)('makes %s %s', (token, color) => {
    expect(light[token]).toBe(color);
  });

  const brandColors = [
    { given: '0b7a75', primary: '#0B7A75' },
    { given: '#0B7A75', primary: '#0B7A75' },
    { given: '#07a', primary: '#0077AA' },
    { given: 'teal', primary: '#B52A6B' },
    { given: '', primary: '#B52A6B' },
    { given: undefined, primary: '#B52A6B' },
  ];
  it.each(brandColors)('draws a store of colour $given in $primary', ({ given, primary }) => {
    const theme = generateTheme({ primaryColor: given }, 'light');
    expect(theme['color-primary']).toBe(primary);
    expect(theme.background_Button_Primary).toBe(primary);
  });

  it('turns the greys round in the dark', () => {
    const dark = generateTheme({}, 'dark');
    expect([dark['color-basic-0'], dark['color-basic-100']]).toEqual(['#02060C', '#FFFFFF']);
  });

  it('holds type and spacing as numbers', () => {
    expect(light['text-body-1-bold-font-size']).toBe(16);
    expect(light['text-subheader-2-line-height']).toBe(20);
    expect(light['space-medium']).toBe(16);
  });
});
