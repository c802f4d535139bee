import { logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Text, type TextProps } from './Text';

jest.mock('@fervola/shell/analytics/logging');

const Broken = () => {
  throw new Error('no menu');
};

const drawnStyle = () => StyleSheet.flatten(screen.getByTestId('text-container').props.style);

describe('Text', () => {
  const variants: { variant?: TextProps['variant']; style: object }[] = [
    { variant: 'body_B3_Reg', style: { fontFamily: 'Gilroy Regular', fontSize: 13 } },
    { variant: 'header_H5', style: { fontFamily: 'Gilroy Bold', fontSize: 16 } },
    { variant: 'V2.heading1.neutral.black', style: { fontFamily: 'Gilroy Regular' } },
    { variant: 'discount_Header_H2', style: { fontFamily: 'ProximaNovaCond-Black' } },
    { variant: 'discount_Subheader_S1', style: { fontFamily: 'ProximaNovaCond-Bold' } },
    { variant: 'discount_Body_B1', style: { fontFamily: 'ProximaNova-SemiBold' } },
    // A name in both tables takes the typography's size.
    { variant: 'V2.body3.neutral.regular', style: { fontFamily: 'Gilroy Regular', fontSize: 13 } },
    {
      variant: 'V1.body.B3.Bold',
      style: { fontFamily: 'Gilroy Regular', fontWeight: '700', fontSize: 13, lineHeight: 18 },
    },
    { variant: 'constructor' as 'body_B3_Reg', style: { fontFamily: 'Gilroy Regular', fontSize: 13 } },
    { variant: undefined, style: { fontFamily: 'Gilroy-Medium-Rupee', fontSize: 13 } },
  ];
  it.each(variants)('draws $variant in its face and size', async ({ variant, style }) => {
    await render(<Text variant={variant}>Menu</Text>);
    expect(drawnStyle()).toMatchObject(style);
  });

  it('lets the caller rule over the variant, but not over the font scale', async () => {
    await render(
      <Text variant="header_H5" style={[{ fontSize: 20 }, undefined]} allowFontScaling>
        Menu
      </Text>,
    );
    expect(drawnStyle().fontSize).toBe(20);
    expect(screen.getByTestId('text-container').props.allowFontScaling).toBe(false);
  });

  it('leaves an empty space where its content fails, and reports it', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    await render(
      <>
        <Text>
          <Broken />
        </Text>
        <Text>Drinks</Text>
      </>,
    );
    expect(screen.getByText('Drinks')).toBeTruthy();
    expect(screen.getAllByTestId('text-container')).toHaveLength(1);
    expect(logNRCustomFervolaEvent).toHaveBeenCalledWith('Text_error_boundary', expect.any(String));
  });
});
