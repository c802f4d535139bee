import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { OUT_OF_REACH } from '@platform/outOfReach';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { Text } from '@storefront/design/text/Text';
import { shadow } from '@storefront/design/theme/shadow';
import { useTheme } from '@storefront/design/theme/useTheme';
import { UserLoginFlow } from '@storefront/features/account/UserLoginFlow';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { compactTitle } from '@storefront/ui-kit/format/compactTitle';
import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_HEIGHT } from '../../constants';
import { useStoreInfo } from '../../data/StoreContext';
import { useGetProductCategories } from '../../data/useGetProductCategories';
import { ANALYTIC_CONSTANTS } from '../../events';
import { getDeliveryRegion } from '../../logic/getDeliveryRegion';
import { ShopBrowse } from '../browse/ShopBrowse';
import { StickyBarSaveKivo } from '../save-bar/StickyBarSaveKivo';
import { useBrandTint } from '../useBrandTint';
import { BackButton } from './BackButton';
import { HeaderRight } from './HeaderRight';

export type HeaderHandle = { onScroll: (event: { nativeEvent: { contentOffset: { y: number } } }) => void };

type Props = Pick<ComponentProps<typeof BackButton>, 'navigation'> & {
  ref: Ref<HeaderHandle>;
  /** The place of the store's delivery line on the screen before any scrolling. */
  deliveryInfoOffset: number;
  /** Called with the id of the section that the shopper selects. */
  onCategoryPress: (id: string) => void;
  /** Whether the chat's tip shows. */
  isTooltipVisible: boolean;
  /** Whether the page shows the catalogue, rather than the store's links. */
  isCatalogView: boolean;
};

const BROWSE_FROM = 300;
/** The largest font scale, as the bar has a fixed height. */
const LARGEST_TEXT = 1.3;
const EASE = Easing.bezier(0.25, 0.1, 0.25, 1);

/** Lies over the top of the store's front, and turns from transparent to solid as the page scrolls. */
export function Header({
  ref,
  navigation,
  deliveryInfoOffset,
  onCategoryPress,
  isTooltipVisible,
  isCatalogView,
}: Props) {
  const { value } = useTheme();
  const { top } = useSafeAreaInsets();
  const store = useStoreInfo();
  const { storeId, name, settings } = store;
  const isOpen = store.enabled !== false;
  const tint = useBrandTint();
  const sections = useGetProductCategories();
  const [showLoginFlow, setShowLoginFlow] = useState(false);
  const [saveBarHeight, setSaveBarHeight] = useState(0);

  const scroll = useAnimatedValue(0);
  const [isPastHeader, setIsPastHeader] = useState(false);
  const [canBrowse, setCanBrowse] = useState(false);
  const [isDeliveryShown, setIsDeliveryShown] = useState(false);
  useImperativeHandle(
    ref,
    () => ({
      onScroll({ nativeEvent }) {
        const { y } = nativeEvent.contentOffset;
        scroll.setValue(Math.min(HEADER_HEIGHT, y));
        setIsPastHeader(y > HEADER_HEIGHT);
        setCanBrowse(y > BROWSE_FROM);
        setIsDeliveryShown(y > deliveryInfoOffset);
      },
    }),
    [scroll, deliveryInfoOffset],
  );

  const fade = scroll.interpolate({
    inputRange: [0, HEADER_HEIGHT],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  const ground = scroll.interpolate({
    inputRange: [0, HEADER_HEIGHT / 2],
    // The page's colour with an alpha of 0, as plain "transparent" is black and would darken the cover on the
    // way.
    outputRange: [`${value['color-background-primary']}00`, value['color-background-primary']],
    extrapolate: 'clamp',
  });
  const backing = scroll.interpolate({
    inputRange: [0, HEADER_HEIGHT],
    outputRange: [
      settings.backgroundImageId ? value.background_Overlay_Light : tint(63, 33, 0.13),
      'transparent',
    ],
    extrapolate: 'clamp',
  });
  const icons = { color: isPastHeader ? 'color-basic-100' : 'color-basic-0' };
  const backingStyle = { backgroundColor: backing };

  const save = () => {
    Analytics.clickEvent({
      category: ANALYTIC_CONSTANTS.SAVE_WEBSITE_CTA,
      context: { storeId },
    });
    setShowLoginFlow(true);
  };

  return (
    <>
      <Animated.View
        pointerEvents="box-none"
        style={[styles.layer, { paddingTop: top, backgroundColor: ground }, isPastHeader && shadow(4)]}
      >
        <View style={styles.row} pointerEvents="box-none">
          <BackButton {...icons} navigation={navigation} style={backingStyle} />
          <Animated.View
            style={[styles.title, { opacity: fade }]}
            pointerEvents="none"
            {...(!isPastHeader && OUT_OF_REACH)}
          >
            <Title name={name} region={getDeliveryRegion(store)} isRegionShown={isDeliveryShown} />
          </Animated.View>
          <HeaderRight
            {...icons}
            containerStyle={backingStyle}
            storeId={storeId}
            isStoreEnabled={isOpen}
            canShowChatIconText={!isPastHeader}
            canShowAccountIcon
            isTooltipVisible={isTooltipVisible}
          />
        </View>
        <Animated.View
          style={{ opacity: fade }}
          pointerEvents={isPastHeader ? 'auto' : 'none'}
          {...(!isPastHeader && OUT_OF_REACH)}
        >
          <StickyBarSaveKivo
            onClick={save}
            onLayout={({ nativeEvent }) => setSaveBarHeight(nativeEvent.layout.height)}
          />
        </Animated.View>
      </Animated.View>
      <UserLoginFlow
        showLoginFlow={showLoginFlow}
        setShowLoginFlow={setShowLoginFlow}
        analyticsContext={{ entryPoint: 'sticky-bar-save-kivo', storeId }}
      />
      {canBrowse && isOpen && isCatalogView && sections.length > 1 && (
        <View
          pointerEvents="box-none"
          style={[styles.browse, { top: HEADER_HEIGHT + 8 + top + saveBarHeight }]}
        >
          <ShopBrowse onPressItem={onCategoryPress} />
        </View>
      )}
    </>
  );
}

type TitleProps = { name: string; region: string; isRegionShown: boolean };

/** The store's name, with the delivery region once that has been scrolled out of the page. */
function Title({ name, region, isRegionShown }: TitleProps) {
  const presence = useAnimatedValue(0);
  useEffect(() => {
    const motion = Animated.timing(presence, {
      toValue: isRegionShown ? 1 : 0,
      duration: 100,
      easing: EASE,
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start();
    return () => motion.stop();
  }, [presence, isRegionShown]);
  const shift = presence.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });

  return (
    <Animated.View style={{ transform: [{ translateY: shift }] }}>
      <Text
        category="btn3"
        weight="bold"
        color="color-basic-100"
        numberOfLines={1}
        maxFontSizeMultiplier={LARGEST_TEXT}
      >
        {compactTitle(name)}
      </Text>
      <Animated.View style={{ opacity: presence }}>
        <Text
          category="b3"
          weight="regular"
          color="color-basic-60"
          numberOfLines={1}
          maxFontSizeMultiplier={LARGEST_TEXT}
        >
          {region}
        </Text>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  row: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginLeft: 8 },
  browse: { position: 'absolute', alignSelf: 'center', zIndex: 1 },
});
