import { useOnMount } from '@platform/useOnMount';
import { useTheme } from '@storefront/design/theme/useTheme';
import { View } from 'react-native';
import { CouponContent } from './CouponContent';
import { CouponFooter } from './CouponFooter';
import { CouponLoader } from './CouponLoader';
import type { CouponParts } from './CouponParts';
import { DEFAULT_VALUES } from './copies';

/** One coupon as a ticket. */
export function CouponCard(parts: CouponParts) {
  const { loading, cardStyle } = parts.options ?? {};
  return loading ? <CouponLoader style={cardStyle} /> : <Ticket {...parts} />;
}

function Ticket(parts: CouponParts) {
  const { value } = useTheme();
  const { options = {}, footerComponent: Footer } = parts;
  useOnMount(() => options.onMount?.());

  return (
    <View
      style={[
        {
          borderRadius: DEFAULT_VALUES.COUPON_ROUND_RADIUS,
          backgroundColor: value['color-background-primary'],
        },
        options.cardStyle,
      ]}
    >
      <CouponContent {...parts} />
      {Footer ? <Footer /> : <CouponFooter {...parts} />}
    </View>
  );
}
