import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';
import type { CouponParts } from './CouponParts';

export function CouponCode({ code, options }: CouponParts) {
  const { value } = useTheme();
  if (!code) return null;
  const color = options?.brandColor ?? value['color-primary'];
  return (
    <View style={[styles.row, code.style]}>
      <Text {...code.prefixProps}>{code.prefix}</Text>
      <Text {...code.props} style={[styles.code, code.props?.style, { color }]}>
        {code.text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
  },
  // A code longer than the card wraps.
  code: { maxWidth: '100%' },
});
