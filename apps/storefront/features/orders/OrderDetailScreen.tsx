import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Container } from '@storefront/design/layout/Container';
import { useTheme } from '@storefront/design/theme/useTheme';
import { FloatingChat } from '@storefront/features/store/FloatingChat';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import { invalidate, refresh } from '@storefront/shell/dataCache/dataCache';
import { useData } from '@storefront/shell/dataCache/useData';
import { usePolledData } from '@storefront/shell/dataCache/usePolledData';
import { Logger } from '@storefront/shell/Logger';
import { storage } from '@storefront/shell/storage';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { Suspense, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { AppState, type ScrollViewInstance, StyleSheet, View, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OrderHeaderInfo } from './components/OrderHeader';
import { OrderHelpButton } from './components/OrderHelpButton';
import { OrderDetail } from './data/orders';
import { convertToReadableDateAndTime } from './data/readableTimes';
import { RETURN_SUBMITTED_STORAGE_KEY } from './data/returnSubmitted';
import { OrderDetailPlaceholder } from './sections/OrderDetailPlaceholder';
import { OrderSections } from './sections/OrderSections';
import { OrderShareButton } from './sections/OrderShareButton';
import { PaymentFailedDialog } from './sections/PaymentFailedDialog';

type Props = NativeStackScreenProps<SharedRoutes, 'Order'>;

/** All about one order. */
export function OrderDetailScreen(props: Props) {
  const { id, orderKey } = props.route.params;
  const [opened, setOpened] = useState<string>();
  const { key } = OrderDetail(id, orderKey);

  // Fetched again even when it is cached, as the shopper has come for the current state.
  useLayoutEffect(() => {
    invalidate(OrderDetail(id, orderKey));
    setOpened(key);
  }, [id, orderKey, key]);

  if (opened !== key) return <OrderDetailPlaceholder />;
  return (
    <Suspense fallback={<OrderDetailPlaceholder />}>
      <OrderDetailContent {...props} />
    </Suspense>
  );
}

const POLL_MS = 5000;
/** In ms; the page shows before the dialog opens over it. */
const DIALOG_DELAY_MS = 100;

function OrderDetailContent({ route, navigation }: Props) {
  const { id, orderKey, paymentFailed = false } = route.params;
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const hasChat = useGetConfigInfo()?.isNewServicesEnabled;
  const order = useData(OrderDetail(id, orderKey));
  const isFocused = useIsFocused();
  // The bank may settle a payment long after the app has stopped waiting for it.
  usePolledData(OrderDetail(id, orderKey), POLL_MS, isFocused && order.status === 'TRANSACTION_IN_PROGRESS');
  const scroller = useRef<ScrollViewInstance>(null);
  const page = useRef<ViewInstance>(null);
  const items = useRef<ViewInstance>(null);
  const [isDialogOpen, setIsDialogOpen] = useState(false);

  useLayoutEffect(() => {
    navigation.setOptions({
      title: `Order ${order.id}`,
      headerTitle: '',
      headerShadowVisible: true,
      headerLeft: () => (
        <OrderHeaderInfo
          orderId={order.id}
          orderDate={convertToReadableDateAndTime(order.createdAt)}
          numberOfItems={order.items.length}
          orderValue={order.bill.billTotal}
          isGuestOrder={order.guestOrder}
        />
      ),
      headerRight: () =>
        order.guestOrder ? (
          <OrderShareButton order={order} />
        ) : (
          <OrderHelpButton orderId={order.id} status={order.status} />
        ),
    });
  }, [navigation, order]);

  useEffect(() => {
    const timer = setTimeout(() => setIsDialogOpen(paymentFailed), DIALOG_DELAY_MS);
    return () => clearTimeout(timer);
  }, [paymentFailed]);

  const reload = useCallback(() => {
    refresh(OrderDetail(id, orderKey)).catch(Logger.recordError);
  }, [id, orderKey]);
  const wasShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      const catchUp = async () => {
        const isReturned = (await storage.getItem(RETURN_SUBMITTED_STORAGE_KEY)) === 'true';
        // On a return to the page or the app, the order may have changed.
        if (isReturned || wasShown.current) reload();
        wasShown.current = true;
        if (isReturned) await storage.setItem(RETURN_SUBMITTED_STORAGE_KEY, 'false');
      };
      const follow = () => void catchUp().catch(Logger.recordError);
      follow();
      const subscription = AppState.addEventListener('change', state => {
        if (state === 'active') follow();
      });
      return () => subscription.remove();
    }, [reload]),
  );

  const scrollToItems = () => {
    if (!page.current) return;
    items.current?.measureLayout(page.current, (_, y) => scroller.current?.scrollTo({ y, animated: true }));
  };
  const dismiss = () => {
    setIsDialogOpen(false);
    navigation.setParams({ paymentFailed: undefined });
  };

  return (
    <View style={[styles.page, { backgroundColor: value['color-background-secondary'] }]}>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <IOScrollView ref={scroller}>
        <View ref={page} collapsable={false}>
          <Container style={[styles.content, { paddingBottom: bottom + (hasChat ? CHAT_HEIGHT : 16) }]}>
            <OrderSections order={order} itemsRef={items} scrollToItems={scrollToItems} reload={reload} />
          </Container>
        </View>
      </IOScrollView>
      {hasChat && (
        <FloatingChat
          storeId={order.storeDetails.id}
          storeImage={order.storeDetails.settings.backgroundImageId}
          disableSnackBarOffset
          disableCartBarOffset
        />
      )}
      <PaymentFailedDialog show={isDialogOpen} order={order} onDismiss={dismiss} />
    </View>
  );
}

/** The chat button's height with the space around it. */
const CHAT_HEIGHT = 76;

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingTop: 16 } });
