import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { Container } from '@storefront/design/layout/Container';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { StoreTabs } from '@storefront/navigation/routes';
import { useDorivNavigationGetRoute } from '@storefront/navigation/useDorivNavigation';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { useCallback, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { CartTabFloating, TAB_MIN_HEIGHT } from './CartTabFloating';
import type { CatalogMeasures } from './catalogue/CatalogMeasures';
import { useShowSection } from './catalogue/useShowSection';
import { Header, type HeaderHandle } from './components/header/Header';
import { ScrollContext } from './components/ScrollContext';
import { ShopView, type ViewType } from './components/ShopView';
import { useStoreInfo } from './data/StoreContext';
import { FloatingChat } from './FloatingChat';
import { getCanBlockStore } from './getCanBlockStore';
import { DorivDownloadModal } from './overlays/DorivDownloadModal';
import { FirstTimeSaveKivoModal } from './overlays/FirstTimeSaveKivoModal';
import { SaveKivoPopUp } from './overlays/SaveKivoPopUp';
import { StoreDeleteErrorSnackbarProvider } from './StoreDeleteErrorSnackbarProvider';
import { StoreFrontBlockModal } from './StoreFrontBlockModal';
import { useStoreVisit } from './useStoreVisit';

type Props = BottomTabScreenProps<StoreTabs, 'Shop'>;
type OpenedFor = { storyId?: string; viewType?: string };

/** The first page of a store. */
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
  const [isInvitationOpen, setIsInvitationOpen] = useState(false);
  const openInvitation = useCallback(() => setIsInvitationOpen(true), []);
  const tooltip = useStoreVisit(route.params?.path);

  const showSection = useShowSection({ catalog, list, offset });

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
          contentContainerStyle={[styles.page, store.enabled === false && styles.aboveCart]}
        >
          <Container disableGutters={!isLarge} style={[styles.page, isLarge && styles.large]}>
            <ShopView
              catalogMeasureRef={catalog}
              setDeliveryInfoOffset={setDeliveryInfoOffset}
              storyId={storyId}
              poweredDorivPressHandler={openInvitation}
              viewTypeParam={viewType}
              setSelectedViewType={setSelectedViewType}
            />
          </Container>
        </IOScrollView>
        <CartTabFloating />
        {!isLarge && <FloatingChat storeId={store.storeId} storeImage={store.settings.brandImageId} />}
        <StoreDeleteErrorSnackbarProvider />
        <DorivDownloadModal showModal={isInvitationOpen} closeModal={() => setIsInvitationOpen(false)} />
        <SaveKivoPopUp />
        <FirstTimeSaveKivoModal />
      </View>
    </ScrollContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flexGrow: 1 },
  large: { paddingVertical: 16 },
  // Keeps the page's end above the cart's bar. An open store's footer leaves that room itself.
  aboveCart: { paddingBottom: TAB_MIN_HEIGHT + 24 },
});
