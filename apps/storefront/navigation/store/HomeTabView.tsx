import {
  BottomTabBar,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useAuthHandler } from '@storefront/features/account/useAuthHandler';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsNavbarVisible } from '@storefront/ui-kit/hooks/useIsNavbarVisible';
import { memo, useDeferredValue, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { createTabNavigator } from '../createNavigator';
import { NAVIGATION_EVENTS } from '../events';
import { headerLook } from '../header/headerLook';
import { StoreHomeNavigatorId } from '../navigatorIds';
import type { StoreRoutes, StoreTabs } from '../routes';
import { SCREENS } from '../screens';
import { useCartIcon } from './useCartIcon';

type Props = NativeStackScreenProps<StoreRoutes, 'Home'>;

const Tab = createTabNavigator<StoreTabs>();
const BAR_HEIGHT = 72;
/** iOS leaves more room for its home bar than the tabs need. */
const SPARE_INSET = isPlatform('ios') ? 4 : 0;
const ICON_SIZE = 24;
const HIDDEN = { display: 'none' } as const;

const renderTabBar = (props: BottomTabBarProps) => (
  <Display lt={ScreenSize.Medium}>
    <BottomTabBar
      {...props}
      style={{ height: BAR_HEIGHT + Math.max(props.insets.bottom - SPARE_INSET, 0) }}
    />
  </Display>
);

/**
 * The tabs of an open store. The number in the cart updates a moment after a press on plus, so that the
 * button reacts first.
 */
export function HomeTabView({ route }: Props) {
  const { storeId } = useStoreInfo();
  const count = useLocalCart(storeId).items.reduce((sum, { quantity }) => sum + quantity, 0);
  return <Tabs route={route} count={useDeferredValue(count)} />;
}

const Tabs = memo(function Tabs({ route, count }: Pick<Props, 'route'> & { count: number }) {
  const { value } = useTheme();
  const { name } = useStoreInfo();
  const showNavbar = useIsNavbarVisible();
  const signedIn = useSignedIn();
  const [, openLogin] = useAuthHandler();
  const cartIcon = useCartIcon(count);
  const { path } = route.params ?? {};

  useEffect(() => {
    Analytics.launchEvent({ category: NAVIGATION_EVENTS.STORE_VIEW });
    Analytics.impressionEvent({ category: NAVIGATION_EVENTS.STORE_TABS, context: ',cart' });
  }, []);

  const clickEvent = (tab: string) => () =>
    Analytics.clickEvent({ category: NAVIGATION_EVENTS.STORE_TAB(tab) });

  const screenOptions: BottomTabNavigationOptions = {
    ...headerLook(value),
    headerShown: !showNavbar,
    headerLeft: () => null,
    headerTitleContainerStyle: { marginHorizontal: SpacingValue['space-medium'] },
    tabBarHideOnKeyboard: true,
    tabBarActiveTintColor: value['color-primary'],
    tabBarInactiveTintColor: value['color-basic-75'],
    tabBarStyle: { backgroundColor: value['color-surface-primary'] },
    tabBarIconStyle: { width: ICON_SIZE, height: ICON_SIZE },
    // Cancels the padding inside the library's tab item.
    tabBarItemStyle: { paddingVertical: SpacingValue['space-small'], marginVertical: -5 },
    // The bar has a fixed height, whatever the phone's font scale.
    tabBarAllowFontScaling: false,
    tabBarLabelStyle: {
      fontFamily: value['text-body-3-regular-font-family'],
      fontSize: value['text-body-3-regular-font-size'],
      lineHeight: value['text-body-3-regular-line-height'],
      letterSpacing: value['text-body-3-regular-letter-spacing'],
      marginTop: SpacingValue['space-x-small'],
    },
  };

  return (
    <Tab.Navigator
      id={StoreHomeNavigatorId}
      initialRouteName={route.params?.screen ?? 'Shop'}
      tabBar={renderTabBar}
      screenOptions={screenOptions}
    >
      <Tab.Screen
        name="Shop"
        component={SCREENS.Shop}
        initialParams={{ path }}
        options={{
          headerShown: false,
          headerTitle: name,
          tabBarLabel: 'Shop',
          tabBarStyle: HIDDEN,
          tabBarIcon: iconOf(focused => (focused ? 'ConsumerStoreFilled' : 'ConsumerStoreOutline')),
        }}
        listeners={{ tabPress: clickEvent('shop') }}
      />
      <Tab.Screen
        name="About"
        component={SCREENS.About}
        initialParams={{ path }}
        options={{
          headerTitle: name,
          tabBarLabel: 'About',
          tabBarIcon: iconOf(focused => (focused ? 'InfoFilled' : 'Info')),
        }}
        listeners={{ tabPress: clickEvent('about') }}
      />
      <Tab.Screen
        name="Cart"
        component={SCREENS.Cart}
        options={{
          headerTitle: `${name} | Cart`,
          headerLeftContainerStyle: { flexGrow: 1 },
          tabBarLabel: 'Cart',
          tabBarStyle: count > 0 ? HIDDEN : screenOptions.tabBarStyle,
          tabBarIcon: iconOf(cartIcon),
          tabBarBadge: count > 99 ? '99+' : count || undefined,
          tabBarBadgeStyle: styles.badge,
        }}
        listeners={{ tabPress: clickEvent('cart') }}
      />
      <Tab.Screen
        name="MyAccount"
        component={SCREENS.MyAccount}
        options={{
          headerShown: false,
          headerTitle: 'My Account',
          tabBarLabel: 'My Account',
          tabBarStyle: HIDDEN,
          tabBarIcon: iconOf(focused => (focused ? 'AccountFilled' : 'Account')),
        }}
        listeners={{
          tabPress(event) {
            clickEvent('account')();
            if (signedIn || showNavbar) return;
            event.preventDefault();
            openLogin(true);
          },
        }}
      />
    </Tab.Navigator>
  );
});

type IconProps = { focused: boolean; color: string };

const iconOf =
  (icon: (focused: boolean) => string) =>
  ({ focused, color }: IconProps) => <SvgIcon icon={icon(focused)} color={color} />;

const styles = StyleSheet.create({ badge: { top: -5, maxWidth: 36, textAlign: 'center' } });
