import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { IconContainer } from '@storefront/features/store/IconContainer';
import { useShare } from '@storefront/features/store/useShare';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { View } from 'react-native';
import type { Order } from '../data/Order';
import { ORDER_EVENTS } from '../events';

/** Shares the link of a guest's order, which works without a login. */
export function OrderShareButton({ order }: { order: Order }) {
  const { value } = useTheme();
  const { id, status, orderKey = '', storeDetails } = order;
  const share = useShare({ name: '', slug: '', ...storeDetails });
  const event = { category: ORDER_EVENTS.SHARE, context: { orderId: id, orderStatus: status } };
  useOnMount(() => Analytics.impressionEvent(event));

  const press = () => {
    Analytics.clickEvent(event);
    share({ order: { id, key: orderKey } });
  };
  return (
    <View style={{ marginRight: 12 }}>
      <IconContainer
        accessibilityLabel="Share the order"
        onPress={press}
        style={{ backgroundColor: value['color-positive-25'] }}
      >
        <SvgIcon icon="Share" width={20} height={20} color="color-basic-60" />
      </IconContainer>
    </View>
  );
}
