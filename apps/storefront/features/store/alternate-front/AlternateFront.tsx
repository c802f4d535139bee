import { useRoute } from '@react-navigation/native';
import { Container } from '@storefront/design/layout/Container';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useDorivNavigationGetRoute } from '@storefront/navigation/useDorivNavigation';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { useCallback, useRef, useState } from 'react';
import {
  type HostInstance,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import type { CatalogMeasures } from '../catalogue/CatalogMeasures';
import { useShowSection } from '../catalogue/useShowSection';
import { ScrollContext } from '../components/ScrollContext';
import type { useStoreVisit } from '../useStoreVisit';
import { CartTabFloating } from './CartTabFloating';
import { Header, type HeaderHandle, type NavBarPosition } from './Header';
import { ShopView } from './ShopView';

type Props = { tooltip: ReturnType<typeof useStoreVisit> };

/** Another layout of a store's front. */
export function AlternateFront({ tooltip }: Props) {
  const route = useRoute();
  const { params } = useDorivNavigationGetRoute() ?? route;
  const { storyId } = (params ?? {}) as { storyId?: string };
  const isLarge = useIsDesktop();
  const list = useRef<ScrollViewInstance>(null);
  const header = useRef<HeaderHandle>(null);
  const navBar = useRef<HostInstance>(null);
  const catalog = useRef<CatalogMeasures>({ headers: new Map() });
  const offset = useRef(0);
  const [deliveryInfoOffset, setDeliveryInfoOffset] = useState(0);
  const [navBarPos, setNavBarPos] = useState<NavBarPosition>();

  const measureNavBar = useCallback(() => {
    navBar.current?.measureInWindow((_x, y, _width, height) =>
      setNavBarPos({ height, pageY: offset.current + y }),
    );
  }, []);
  const showSection = useShowSection({ catalog, list, offset, barHeight: navBarPos?.height });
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
            navBarPos={navBarPos}
            deliveryInfoOffset={deliveryInfoOffset}
            onCategoryPress={showSection}
            isTooltipVisible={tooltip.isTooltipVisible}
          />
        </Display>
        <IOScrollView
          ref={list}
          bounces={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          contentContainerStyle={styles.page}
        >
          <Container disableGutters={!isLarge} style={styles.page}>
            <ShopView
              catalogMeasureRef={catalog}
              handlerRef={navBar}
              setNavbarLayout={measureNavBar}
              setDeliveryInfoOffset={setDeliveryInfoOffset}
              storyId={storyId}
            />
          </Container>
        </IOScrollView>
        <CartTabFloating />
      </View>
    </ScrollContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, page: { flexGrow: 1 } });
