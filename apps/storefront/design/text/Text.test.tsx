import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from './Text';

const cases: (ComponentProps<typeof Text> & { drawn: object })[] = [
  { drawn: { fontFamily: 'Gilroy-Medium-Rupee', fontSize: 16, color: '#414449' } },
  { category: 'h5', weight: 'bold', drawn: { fontFamily: 'Gilroy-Bold-Rupee', fontSize: 16 } },
  {
    category: 'header_H4_Black',
    drawn: { fontFamily: 'Gilroy-ExtraBold-Rupee', fontSize: 18, lineHeight: 22 },
  },
  { category: 'header_H4_Black', weight: 'bold', drawn: { fontFamily: 'Gilroy-Bold-Rupee', fontSize: 18 } },
  { category: 'h9' as 'h1', drawn: { fontSize: 16, lineHeight: 20 } },
  { color: 'critical', drawn: { color: '#C93220' } },
  { color: 'text_Med_Emphasis', drawn: { color: 'rgba(2, 6, 12, 0.6)' } },
  { color: 'teal', drawn: { color: 'teal' } },
  { color: 'critical', style: { color: 'teal' }, drawn: { color: 'teal' } },
];

it.each(cases)('draws $category $weight $color', async ({ drawn, ...props }) => {
  await render(
    <Text {...props} testID="text">
      Sale
    </Text>,
  );
  expect(StyleSheet.flatten(screen.getByTestId('text').props.style)).toMatchObject(drawn);
});
