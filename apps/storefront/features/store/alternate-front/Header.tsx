import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { OUT_OF_REACH } from '@platform/outOfReach';
import { useNavigation } from '@react-navigation/native';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { Text } from '@storefront/design/text/Text';
import { shadow } from '@storefront/design/theme/shadow';
import { useTheme } from '@storefront/design/theme/useTheme';
import { compactTitle } from '@storefront/ui-kit/format/compactTitle';
import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShopBrowse } from '../components/browse/ShopBrowse';
import { BackButton } from '../components/header/BackButton';
import { HeaderRight } from '../components/header/HeaderRight';
import { StorefrontNavBar } from '../components/nav-bar/StorefrontNavBar';
import { HEADER_HEIGHT, NAV_BAR_HEIGHT_DEFAULT } from '../constants';
import { useStoreInfo } from '../data/StoreContext';
import { getDeliveryRegion } from '../logic/getDeliveryRegion';

export type HeaderHandle = { onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void };
export type NavBarPosition = { height: number; pageY: number };

type Props = {
  ref?: Ref<HeaderHandle>;
  /** The place of the page's tabs; undefined until they are measured. */
  navBarPos?: NavBarPosition;
  deliveryInfoOffset: number;
  onCategoryPress: (id: string) => void;
  isTooltipVisible: boolean;
};

const EASE = Easing.bezier(0.25, 0.1, 0.25, 1);

/**
 * Lies over the page's top, and turns into a bar on scrolling. While the shopper scrolls up, it includes the
 * page's tabs.
 */
export function Header({ ref, navBarPos, deliveryInfoOffset, onCategoryPress, isTooltipVisible }: Props) {
  const { value } = useTheme();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation<ComponentProps<typeof BackButton>['navigation']>();
  const store = useStoreInfo();
  const isOpen = store.enabled !== false;
  const scroll = useAnimatedValue(0);
  const lastOffset = useRef(0);
  const [isSolid, setIsSolid] = useState(false);
  const [isPastDelivery, setIsPastDelivery] = useState(false);
  const [isNavBarShown, setIsNavBarShown] = useState(false);

  useImperativeHandle(ref, () => ({
    onScroll({ nativeEvent }) {
      const { y } = nativeEvent.contentOffset;
      scroll.setValue(Math.min(HEADER_HEIGHT, y));
      setIsSolid(y > HEADER_HEIGHT / 2);
      setIsPastDelivery(y > deliveryInfoOffset);
      // The last event of a scroll may repeat its position.
      if (y !== lastOffset.current) {
        setIsNavBarShown(y > (navBarPos?.pageY ?? 0) && y < lastOffset.current);
      }
      lastOffset.current = y;
    },
  }));

  const delivery = useSlide(isPastDelivery, 100);
  const browse = useSlide(isNavBarShown, 200);
  const between = (end: number, outputRange: string[] | number[]) =>
    scroll.interpolate({ inputRange: [0, end], outputRange: outputRange as number[], extrapolate: 'clamp' });
  const ground = value['color-background-primary'];
  const color = isSolid ? 'color-basic-100' : 'color-basic-0';
  const backing = { backgroundColor: between(HEADER_HEIGHT, [value['color-basic-alpha-45'], 'transparent']) };

  return (
    <>
      <Animated.View
        pointerEvents="box-none"
        style={[
          styles.layer,
          { paddingTop: top, backgroundColor: between(HEADER_HEIGHT / 2, [`${ground}00`, ground]) },
          isSolid && !isNavBarShown && shadow(4),
        ]}
      >
        <View style={styles.row} pointerEvents="box-none">
          <BackButton navigation={navigation} color={color} style={backing} />
          <Animated.View
            pointerEvents="none"
            style={[styles.title, { opacity: between(HEADER_HEIGHT, [0, 1]) }]}
            {...(!isSolid && OUT_OF_REACH)}
          >
            <Animated.View
              style={{
                transform: [
                  { translateY: delivery.interpolate({ inputRange: [0, 1], outputRange: [10, 0] }) },
                ],
              }}
            >
              <Text category="btn3" weight="bold" color="color-basic-100" numberOfLines={1}>
                {compactTitle(store.name)}
              </Text>
            </Animated.View>
            <Animated.View style={{ opacity: delivery }}>
              <Text category="b3" color="color-basic-60" numberOfLines={1}>
                {getDeliveryRegion(store)}
              </Text>
            </Animated.View>
          </Animated.View>
          <HeaderRight
            storeId={store.storeId}
            isStoreEnabled={isOpen}
            color={color}
            containerStyle={backing}
            canShowChatIcon
            canShowChatIconText={!isSolid}
            isTooltipVisible={isTooltipVisible}
          />
        </View>
        {isNavBarShown && <StorefrontNavBar shownAsHeader />}
      </Animated.View>
      {isSolid && isOpen && (
        <Animated.View
          pointerEvents="box-none"
          style={[
            styles.browse,
            {
              top: HEADER_HEIGHT + 12 + top,
              transform: [
                {
                  translateY: browse.interpolate({
                    inputRange: [0, 1],
                    outputRange: [0, NAV_BAR_HEIGHT_DEFAULT],
                  }),
                },
              ],
            },
          ]}
        >
          <ShopBrowse onPressItem={onCategoryPress} navBarShown={isNavBarShown} />
        </Animated.View>
      )}
    </>
  );
}

/** Animates to 1 while `isOn`, and back to 0. */
function useSlide(isOn: boolean, duration: number) {
  const presence = useAnimatedValue(0);
  useEffect(() => {
    const motion = Animated.timing(presence, {
      toValue: isOn ? 1 : 0,
      duration,
      easing: EASE,
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start();
    return () => motion.stop();
  }, [presence, isOn, duration]);
  return presence;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  row: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginLeft: 8 },
  browse: { position: 'absolute', alignSelf: 'center', zIndex: 1 },
});
