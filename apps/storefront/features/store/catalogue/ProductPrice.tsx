import { Text } from '@storefront/design/text/Text';
import { RUPEE_SYMBOL } from '@storefront/shell/constants/common';
import { sellingPrice } from '@storefront/ui-kit/format/sellingPrice';
import { FreeTag } from '@storefront/ui-kit/widgets/FreeTag';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ProductRecord } from '../data/CatalogView';

type TextProps = Omit<ComponentProps<typeof Text>, 'children'>;

type Props = Pick<ProductRecord, 'price' | 'discountedPrice' | 'discountPercent'> & {
  direction?: 'column' | 'row';
  hideOriginalPrice?: boolean;
  stackStyle?: StyleProp<ViewStyle>;
  finalPriceTextProps?: TextProps;
  discountPercentStyle?: StyleProp<TextStyle>;
  discountPercentTextProps?: TextProps;
  strikedPriceStyle?: StyleProp<TextStyle>;
  strikedPriceTextProps?: TextProps;
  requestPriceTextProps?: TextProps;
};

/** A product's price, with the original one before a discount. */
export function ProductPrice({
  direction = 'column',
  hideOriginalPrice,
  stackStyle,
  finalPriceTextProps,
  discountPercentStyle,
  discountPercentTextProps,
  strikedPriceStyle,
  strikedPriceTextProps,
  requestPriceTextProps,
  ...prices
}: Props) {
  const price = sellingPrice(prices);
  if (!price) {
    return (
      <Text category="b2" color="medium" {...requestPriceTextProps}>
        *Price on request
      </Text>
    );
  }
  const { selling, full, off } = price;
  return (
    <View style={[styles.prices, { flexDirection: direction }, stackStyle]}>
      {selling === 0 ? (
        <FreeTag />
      ) : (
        <Text category="b1" weight="bold" {...finalPriceTextProps}>
          {RUPEE_SYMBOL}
          {selling}
          {off ? (
            <Text
              category="b2"
              weight="regular"
              color="color-warning-700"
              {...discountPercentTextProps}
              style={[discountPercentTextProps?.style, discountPercentStyle]}
            >
              {` (${off}% Off)`}
            </Text>
          ) : null}
        </Text>
      )}
      {full !== undefined && !hideOriginalPrice && (
        <Text
          category="b3"
          weight="regular"
          color="color-basic-60"
          {...strikedPriceTextProps}
          style={[styles.struck, strikedPriceTextProps?.style, strikedPriceStyle]}
        >
          {RUPEE_SYMBOL}
          {full}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  prices: { gap: 2 },
  struck: { textDecorationLine: 'line-through' },
});
