import { useOnMount } from '@platform/useOnMount';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { ARD_EVENTS_NAMES } from '@storefront/features/checkout/data/events';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { META_PIXEL_EVENT_NAMES } from '@storefront/shell/ad-pixel/metaPixelNames';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { PaymentDowntimeNudge } from '@storefront/ui-kit/widgets/PaymentDowntimeNudge';
import { StyleSheet, View } from 'react-native';
import { hidePayment } from '../data/cartStatus';
import { useCartView } from '../data/useCartView';

type Props = {
  cartStatus: string;
  storeId: string;
  disabled: boolean;
  onClickProceed: () => void;
  ctaText: string;
  loading?: boolean;
};

/** The button from the cart to the payment, on large screens. */
export function Payment({ cartStatus, storeId, disabled, onClickProceed, ctaText, loading = false }: Props) {
  const { value } = useTheme();
  const { payments, cartViewData } = useCartView(storeId) ?? {};
  const { id, cartItems, cartItemsCount = 0 } = cartViewData ?? {};
  const isInactive = !payments?.active;
  const isHidden = hidePayment(cartItems, cartStatus);
  const event = { category: ARD_EVENTS_NAMES.PROCEED, label: id, context: 'make-payment' };

  useOnMount(() => {
    if (!isHidden) Analytics.impressionEvent(event);
  });

  if (isHidden) return null;

  const proceed = () => {
    Analytics.clickEvent(event);
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.INITIATE_CHECKOUT, { value: String(cartItemsCount) });
    onClickProceed();
  };
  return (
    <Card style={styles.card}>
      <PaymentDowntimeNudge showNudge={isInactive} message={payments?.message} style={styles.notice} />
      <View style={styles.row}>
        <View
          style={[
            styles.icon,
            {
              borderColor: value['color-primary'],
              backgroundColor: value[disabled ? 'color-background-primary' : 'color-primary'],
            },
          ]}
        >
          <SvgIcon
            icon="Payment"
            width={24}
            height={24}
            color={disabled ? 'color-primary' : 'color-basic-0'}
          />
        </View>
        <View style={styles.texts}>
          <Text category="b1" weight="bold">
            Make payment
          </Text>
          <Text category="b2" color="medium">
            Accepts all payment methods
          </Text>
        </View>
        <Button
          color={disabled ? 'tertiary' : 'primary'}
          disabled={loading || disabled || isInactive}
          onPress={proceed}
          textStyle={{ color: value[disabled ? 'color-basic-45' : 'color-basic-0'] }}
        >
          {loading ? <ThreeDotsLoader /> : ctaText}
        </Button>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  notice: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: SpacingValue['space-x-large'] },
  icon: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
  texts: { flex: 1 },
});
