import { useTheme } from '@storefront/design/theme/useTheme';
import { useEffect, useEffectEvent } from 'react';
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
  const tellShown = useEffectEvent(() => options.onMount?.());
  useEffect(() => tellShown(), []);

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
