import { Input } from '@storefront/design/controls/Input';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CART_SCREEN_EVENTS } from '../events';
import { Slate } from '../screen/Slate';

type Props = {
  cartId: string;
  /** The code in capitals. */
  code: string;
  onChangeCode: (code: string) => void;
  onApplyCoupon: (code: string) => void;
  loading: boolean;
};

/** A field for a coupon code from elsewhere. */
export const CouponInput = ({ loading, ...rest }: Props) =>
  loading ? <CouponInputPlaceholder /> : <CodeField {...rest} />;

function CodeField({ cartId, code, onChangeCode, onApplyCoupon }: Omit<Props, 'loading'>) {
  const isEmpty = !code.trim();
  useEffect(
    () => Analytics.impressionEvent({ category: CART_SCREEN_EVENTS.ENTERED_COUPON, label: cartId }),
    [cartId],
  );
  return (
    <Input
      placeholder="Enter Coupon Code"
      aria-label="Coupon code"
      autoCapitalize="characters"
      autoCorrect={false}
      size="large"
      value={code}
      onChangeText={text => onChangeCode(text.toUpperCase())}
      onSubmitEditing={() => isEmpty || onApplyCoupon(code)}
      accessoryRight={
        <Text
          category="b2"
          weight="bold"
          color={isEmpty ? 'color-basic-15' : 'color-primary'}
          role="button"
          aria-disabled={isEmpty}
          disabled={isEmpty}
          onPress={() => onApplyCoupon(code)}
          style={styles.apply}
        >
          APPLY
        </Text>
      }
    />
  );
}

function CouponInputPlaceholder() {
  const { value } = useTheme();
  return (
    <View style={[styles.placeholder, { borderColor: value['color-basic-30'] }]}>
      <Slate height={20} width="30%" />
    </View>
  );
}

const styles = StyleSheet.create({
  apply: { paddingVertical: 8 },
  placeholder: {
    height: 56,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
  },
});
