import { StackActions, useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Container } from '@storefront/design/layout/Container';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { useData } from '@storefront/shell/dataCache/useData';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Suspense, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CancelOrderDialog } from './components/CancelOrderDialog';
import { OrderHeader } from './components/OrderHeader';
import { OrderHelpButton } from './components/OrderHelpButton';
import { TrackingJourney } from './components/TrackingJourney';
import { TrackingPlaceholder } from './components/TrackingPlaceholder';
import { TrackingStoreSection } from './components/TrackingStoreSection';
import { HEADER_TITLE } from './copies';
import { OrderDetail } from './data/orders';
import { isOnJourney } from './logic/orderJourney';
import { useCancelOrderUtil } from './logic/useCancelOrderUtil';

type Props = NativeStackScreenProps<SharedRoutes, 'Tracking'>;

/** Follows an order from the seller's hands into the shopper's. */
export function OrderTrackingScreen(props: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView style={{ backgroundColor: value['color-background-secondary'] }}>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <Container style={[styles.content, { paddingBottom: bottom + 16 }]}>
        <Card style={styles.card}>
          <Suspense fallback={<TrackingPlaceholder />}>
            <OrderTrackingContent {...props} />
          </Suspense>
        </Card>
      </Container>
    </ScrollView>
  );
}

function OrderTrackingContent({ route, navigation }: Props) {
  const order = useData(OrderDetail(route.params.id));
  const { id } = order;
  // Goes back to the order's page if it lies below; otherwise the order's page replaces this one.
  const goToOrder = () => {
    // Only while this screen is in front, so as not to remove it from below another one.
    if (navigation.isFocused()) navigation.dispatch(StackActions.popTo('Order', { id }));
  };
  const cancelling = useCancelOrderUtil(order, goToOrder);
  const isFocused = useIsFocused();
  const isTracked = isOnJourney(order);

  const handOver = useEffectEvent(goToOrder);
  useEffect(() => {
    if (!isTracked && isFocused) handOver();
  }, [isTracked, isFocused]);

  useLayoutEffect(() => {
    navigation.setOptions({
      title: '',
      headerShadowVisible: true,
      headerLeft: () => <OrderHeader title={HEADER_TITLE} subtitle={`Order #${id}`} />,
      headerRight: () => <OrderHelpButton orderId={id} />,
    });
  }, [navigation, id]);

  if (!isTracked) return null;
  return (
    <>
      <TrackingStoreSection order={order} />
      <TrackingJourney order={order} onCancel={cancelling.showCancelOrderDialog} />
      <CancelOrderDialog cancelling={cancelling} />
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 16 }, card: { gap: 16 } });
