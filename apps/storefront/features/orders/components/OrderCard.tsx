import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Container } from '@storefront/design/layout/Container';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { formatNumberWithIndianSystem } from '@storefront/ui-kit/format/numbers';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Order } from '../data/Order';
import { ANALYTICS_COPIES } from '../events';
import { getStatusProgress } from '../logic/orderListTexts';
import { placeName } from '../logic/placeName';
import { OrderInformation } from './OrderInformation';
import { StatusProgress } from './StatusProgress';

type Props = { order: Order; isActive: boolean };

/** One order in the list; it leads to the order's page. */
export const OrderCard = memo(function OrderCard({ order, isActive }: Props) {
  const { value } = useTheme();
  const navigation = useNavigation<StorefrontNavigation>();
  const { id, status, orderType, storeDetails, pickupAddress, items, bill } = order;
  const progress = isActive ? getStatusProgress(status, orderType) : undefined;
  const event = {
    category: isActive
      ? ANALYTICS_COPIES.ACTIVE_ORDERS_DETAILS_CARD
      : ANALYTICS_COPIES.PAST_ORDERS_DETAILS_CARD,
    label: id,
    context: { status },
  };

  const goToOrder = () => navigation.navigate('Order', { id });
  const press = () => {
    Analytics.clickEvent(event);
    goToOrder();
  };

  return (
    <Container>
      <InView onChange={isInView => isInView && Analytics.impressionEvent(event)}>
        <Pressable
          // Not one element for screen readers: they open the card by its header, and find the buttons below.
          accessible={false}
          tabIndex={-1}
          onPress={press}
          style={[
            styles.card,
            {
              backgroundColor: value['color-background-primary'],
              borderColor: value[status === 'TRANSACTION_FAILED' ? 'color-critical-100' : 'color-basic-15'],
            },
          ]}
        >
          <CardHeader
            storeName={storeDetails.name}
            storeAddress={placeName(pickupAddress)}
            numberOfItems={items.length}
            amount={bill.billTotal}
            storeLogo={storeDetails.settings.brandImageId}
            onPress={press}
          />
          {progress ? (
            <StatusProgress {...progress} />
          ) : (
            <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />
          )}
          <OrderInformation order={order} goToOrder={goToOrder} isActive={isActive} />
        </Pressable>
      </InView>
    </Container>
  );
});

type HeaderProps = {
  storeName?: string;
  storeAddress: string;
  numberOfItems: number;
  amount?: number;
  /** Media id. */
  storeLogo?: string;
  onPress: () => void;
};

const LOGO_SIZE = 38;

function CardHeader({ storeName, storeAddress, numberOfItems, amount, storeLogo, onPress }: HeaderProps) {
  const { value } = useTheme();
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.header}>
      <View style={[styles.logo, { borderColor: value['color-basic-15'] }]}>
        {storeLogo ? (
          <CdnImage id={storeLogo} width={LOGO_SIZE} height={LOGO_SIZE} resizeMode="cover" />
        ) : (
          <SvgIcon icon="Store" color="color-basic-60" />
        )}
      </View>
      <View style={styles.store}>
        <Text category="b2" weight="bold" numberOfLines={1}>
          {storeName}
        </Text>
        <Text category="b3" color="medium" numberOfLines={1}>
          {storeAddress}
        </Text>
      </View>
      <View style={styles.amount}>
        <Text category="b3" color="medium">
          {`${numberOfItems} item${numberOfItems === 1 ? '' : 's'}`}
        </Text>
        <Text category="b2" weight="bold">
          {formatNumberWithIndianSystem(amount, { showRupeeSymbol: true })}
        </Text>
      </View>
      <SvgIcon icon="ChevronRight" width={16} height={16} color="color-basic-60" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderWidth: 1, borderRadius: 16 },
  line: { marginTop: 0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: {
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
  },
  store: { flex: 1 },
  amount: { alignItems: 'flex-end' },
});
