import { Text } from '@storefront/design/text/Text';
import { RUPEE_SYMBOL, ZERO_PRICE } from '@storefront/shell/constants/common';
import { isNumber } from '@storefront/ui-kit/format/numbers';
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

/** What a product costs, before and after its discount. */
export function ProductPrice({
  price,
  discountedPrice,
  discountPercent,
  direction = 'column',
  hideOriginalPrice,
  stackStyle,
  finalPriceTextProps,
  discountPercentStyle,
  discountPercentTextProps,
  strikedPriceStyle,
  strikedPriceTextProps,
  requestPriceTextProps,
}: Props) {
  if (!isNumber(price)) {
    return (
      <Text category="b2" color="medium" {...requestPriceTextProps}>
        *Price on request
      </Text>
    );
  }
  if (price === ZERO_PRICE) return <FreeTag />;

  const isDiscounted = discountedPrice != null && discountedPrice !== price;
  return (
    <View style={[styles.prices, { flexDirection: direction }, stackStyle]}>
      {discountedPrice === ZERO_PRICE ? (
        <FreeTag />
      ) : (
        <Text category="b1" weight="bold" {...finalPriceTextProps}>
          {RUPEE_SYMBOL}
          {isDiscounted && isNumber(discountedPrice) ? discountedPrice : price}
          {isDiscounted && discountPercent ? (
            <Text
              category="b2"
              weight="regular"
              color="color-warning-700"
              {...discountPercentTextProps}
              style={[discountPercentTextProps?.style, discountPercentStyle]}
            >
              {` (${discountPercent}% Off)`}
            </Text>
          ) : null}
        </Text>
      )}
      {isDiscounted && !hideOriginalPrice && (
        <Text
          category="b3"
          weight="regular"
          color="color-basic-60"
          {...strikedPriceTextProps}
          style={[styles.struck, strikedPriceTextProps?.style, strikedPriceStyle]}
        >
          {RUPEE_SYMBOL}
          {price}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  prices: { gap: 2 },
  struck: { textDecorationLine: 'line-through' },
});
