import { useOnMount } from '@platform/useOnMount';
import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Order } from '../data/Order';
import { ORDER_EVENTS } from '../events';
import type { OrderCta } from '../logic/orderTrackingTexts';

type Props = {
  order: Order;
  ctaType: OrderCta;
  onCtaPress: () => void;
  btnStyle?: StyleProp<ViewStyle>;
};

const CTAS = {
  Track: { text: 'Tracking details', category: ORDER_EVENTS.TRACK, color: 'primary' },
  RetryPayment: { text: 'Retry', category: ORDER_EVENTS.RETRY, color: 'primary' },
  Reorder: { text: 'Reorder', category: ORDER_EVENTS.REORDER, color: 'tertiary' },
  Cancel: { text: 'Cancel order', category: ORDER_EVENTS.CANCEL, color: 'primary' },
} as const;

/** The action on an order's page. */
export function OrderStatusCta({ order, ctaType, onCtaPress, btnStyle }: Props) {
  const { id: label, status: context, storeDetails } = order;
  const cta = ctaType === 'None' ? undefined : CTAS[ctaType];
  useOnMount(() => {
    if (cta) Analytics.impressionEvent({ category: cta.category, label, context });
  });
  if (!cta) return null;

  const press = () => {
    Analytics.clickEvent({ category: cta.category, label, context });
    onCtaPress();
  };
  if (ctaType === 'Cancel') {
    return (
      <Text category="b2" weight="bold" color="primary" accessibilityRole="button" onPress={press}>
        {cta.text}
      </Text>
    );
  }
  const needsStore = ctaType === 'Reorder' || ctaType === 'RetryPayment';
  return (
    <Button
      color={cta.color}
      elevation={0}
      disabled={needsStore && storeDetails.enabled === false}
      onPress={press}
      style={btnStyle}
    >
      {cta.text}
    </Button>
  );
}
