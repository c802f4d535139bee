import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { Container } from '@storefront/design/layout/Container';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartClearWithoutHardDelete } from '@storefront/features/cart/data/useCartClearWithoutHardDelete';
import { useShowTimeBasedTooltip } from '@storefront/navigation/nudges/useShowTimeBasedTooltip';
import type { StoreTabs } from '@storefront/navigation/routes';
import { useDorivNavigationGetRoute } from '@storefront/navigation/useDorivNavigation';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { useCallback, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import type { CatalogMeasures } from './components/catalog/CatalogMeasures';
import { Header, type HeaderHandle } from './components/header/Header';
import { ScrollContext } from './components/ScrollContext';
import { ShopView, type ViewType } from './components/ShopView';
import { TOOLTIP_DEFAULT_VALUE } from './constants';
import { useStoreInfo } from './data/StoreContext';
import type { StoreRecord } from './data/StoreDetail';
import { getCanBlockStore } from './getCanBlockStore';
import { StoreDeleteErrorSnackbarProvider } from './StoreDeleteErrorSnackbarProvider';
import { StoreFrontBlockModal } from './StoreFrontBlockModal';

type Props = BottomTabScreenProps<StoreTabs, 'Shop'>;
type OpenedFor = { storyId?: string; viewType?: string };

/** The page that a shopper lands on when a store opens. */
export function ShopScreen({ route, navigation }: Props) {
  const store = useStoreInfo();
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const opener = useDorivNavigationGetRoute() ?? route;
  const { storyId, viewType } = (opener.params ?? {}) as OpenedFor;

  const list = useRef<ScrollViewInstance>(null);
  const header = useRef<HeaderHandle>(null);
  const catalog = useRef<CatalogMeasures>({ headers: new Map() });
  const offset = useRef(0);
  const [deliveryInfoOffset, setDeliveryInfoOffset] = useState(0);
  const [selectedViewType, setSelectedViewType] = useState<ViewType>('catalog');
  const tooltip = useChatTooltip(route.params?.path);
  useNoteVisit(store.storeId);
  useEmptyCartOfClosedStore(store);

  const showSection = useCallback((id: string) => {
    catalog.current.headers.get(id)?.measureInWindow((_x, y, _width, height) => {
      // The heading comes to rest below the floating header.
      list.current?.scrollTo({ y: offset.current + y - 2 * height, animated: true });
      catalog.current.openCategory?.(id);
    });
  }, []);

  if (getCanBlockStore(store)) return <StoreFrontBlockModal canShowModal />;

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    header.current?.onScroll(event);
    offset.current = event.nativeEvent.contentOffset.y;
    tooltip.onDismissTooltip();
  };
  return (
    <ScrollContext value={list}>
      <View style={styles.screen}>
        <Display lt={ScreenSize.Medium}>
          <Header
            ref={header}
            navigation={navigation}
            deliveryInfoOffset={deliveryInfoOffset}
            onCategoryPress={showSection}
            isTooltipVisible={tooltip.isTooltipVisible}
            isCatalogView={selectedViewType === 'catalog'}
          />
        </Display>
        <IOScrollView
          ref={list}
          bounces={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          style={isPlatform('web') && { backgroundColor: value['color-background-secondary'] }}
          contentContainerStyle={styles.page}
        >
          <Container disableGutters={!isLarge} style={[styles.page, isLarge && styles.large]}>
            <ShopView
              catalogMeasureRef={catalog}
              setDeliveryInfoOffset={setDeliveryInfoOffset}
              storyId={storyId}
              viewTypeParam={viewType}
              setSelectedViewType={setSelectedViewType}
            />
          </Container>
        </IOScrollView>
        <StoreDeleteErrorSnackbarProvider />
      </View>
    </ScrollContext>
  );
}

/** The chat's tip, once the shopper has looked around; not on the way to a product. */
function useChatTooltip(path = '') {
  const { KEY, START_TIME, DISMISS_AFTER, LIFETIME_DISPLAY_COUNT, SESSION_DISPLAY_COUNT } =
    TOOLTIP_DEFAULT_VALUE;
  const tooltip = useShowTimeBasedTooltip({
    key: KEY,
    value: !path.includes('products/'),
    startTime: START_TIME,
    dismissAfter: DISMISS_AFTER,
    lifetimeDisplayCount: LIFETIME_DISPLAY_COUNT,
    sessionDisplayCount: SESSION_DISPLAY_COUNT,
  });
  const { onMountTooltip } = tooltip;
  useEffect(() => onMountTooltip(), [onMountTooltip]);
  return tooltip;
}

function useNoteVisit(storeId: string) {
  useEffect(() => RecentDorivTracker.getInstance().add(storeId), [storeId]);
}

function useEmptyCartOfClosedStore({ storeId, enabled }: StoreRecord) {
  const clearCart = useCartClearWithoutHardDelete(storeId);
  useEffect(() => {
    if (enabled === false) clearCart();
  }, [enabled, clearCart]);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flexGrow: 1 },
  large: { paddingVertical: 16 },
});
