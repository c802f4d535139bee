import type {
  BottomTabBarProps,
  BottomTabHeaderProps,
  BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { getHeaderTitle, Header } from '@react-navigation/elements';
import { useFocusEffect } from '@react-navigation/native';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartCountTextContext } from '@storefront/features/cart/data/CartCountContext';
import { useChatUnreadCount } from '@storefront/features/chat/data/useChatUnreadCount';
import { DorivHomeScreen } from '@storefront/features/home/DorivHomeScreen';
import { useOnboardingStoriesContext } from '@storefront/features/home/OnboardingStoriesContext';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createTabNavigator } from '../createNavigator';
import { headerLook } from '../header/headerLook';
import type { MainTabs } from '../routes';
import { SCREENS } from '../screens';
import { AnalyticsEvents } from './AnalyticsEvents';
import { useBottomBarOperations } from './BottomBarScrollContext';
import { backHandler } from './backHandler';
import { AnimatedWrapper, BrenzoIconText } from './HostAppTab';
import { MainTabBar } from './MainTabBar';
import { TabIcon } from './TabIcon';
import { TabText } from './TabText';

const Tab = createTabNavigator<MainTabs>();
const { sendBottomBarImpressionEvent, sendTabPressClickEvent } = AnalyticsEvents;

const BAR_HEIGHT = 56;

type TabLook = { icons: [focused: string, other: string]; text: string; badgeCount?: number | string };

const lookOf = ({ icons, text, badgeCount }: TabLook): BottomTabNavigationOptions => ({
  tabBarIcon: ({ focused, size }) => (
    <>
      <TabIcon icon={icons[focused ? 0 : 1]} focused={focused} size={size} badgeCount={badgeCount} />
      <TabText text={text} focused={focused} />
    </>
  ),
});

/** The home draws its own header. */
const NO_HEADER: BottomTabNavigationOptions = {
  headerShown: false,
  headerTitle: () => null,
  headerLeft: () => null,
  headerRight: () => null,
};

const renderTabBar = ({ insets, ...bar }: BottomTabBarProps) => (
  <MainTabBar {...bar} bottomInset={insets.bottom} />
);
const renderHeader = (props: BottomTabHeaderProps) => <TabHeader {...props} />;
const Nothing = () => null;

/** The standard header, loaded by hand: the navigator would also load it for the home, which has none. */
function TabHeader({ options, route, layout }: BottomTabHeaderProps) {
  const header = <Header {...options} layout={layout} title={getHeaderTitle(options, route.name)} />;
  if (!options.headerTransparent) return header;
  // The navigator's frame around the header takes every press. Without a height, it leaves those beside the
  // header to the page.
  return (
    <View pointerEvents="box-none" style={styles.over}>
      {header}
    </View>
  );
}

const styles = StyleSheet.create({ over: { position: 'absolute', top: 0, left: 0, right: 0 } });

/** The storefront's home with its tabs; the first one returns to the host app. */
export function MainTabView() {
  const insets = useSafeAreaInsets();
  const { value } = useTheme();
  const unreadChats = useChatUnreadCount();
  const { cartCountText } = useCartCountTextContext();
  const { isOpen: isStoryOpen } = useOnboardingStoriesContext();
  const { toggleBottomBarVisibility } = useBottomBarOperations();

  useFocusEffect(
    useCallback(() => {
      sendBottomBarImpressionEvent();
      return () => toggleBottomBarVisibility(false);
    }, [toggleBottomBarVisibility]),
  );

  const tabBarStyle = {
    position: 'absolute',
    height: insets.bottom + BAR_HEIGHT,
    paddingTop: 8,
    shadowOffset: { width: 0, height: 10 },
    shadowOpacity: 0.3,
    shadowRadius: 10,
    opacity: isStoryOpen ? 0 : 1,
  } as const;

  return (
    <Tab.Navigator
      initialRouteName="Explore"
      backBehavior="initialRoute"
      tabBar={renderTabBar}
      screenOptions={{ ...headerLook(value), header: renderHeader, tabBarStyle }}
    >
      <Tab.Screen
        name="Brenzo"
        component={Nothing}
        options={{
          tabBarIcon: () => (
            <>
              <AnimatedWrapper />
              <BrenzoIconText />
            </>
          ),
        }}
        listeners={{
          tabPress(event) {
            event.preventDefault();
            sendTabPressClickEvent('brenzo-hp');
            backHandler();
          },
        }}
      />
      <Tab.Screen
        name="Explore"
        getComponent={() => DorivHomeScreen}
        options={{
          ...NO_HEADER,
          ...lookOf({ icons: ['ExploreFilled', 'ExploreOutline'], text: 'Activity' }),
        }}
        listeners={{ tabPress: () => sendTabPressClickEvent('Activity') }}
      />
      <Tab.Screen
        name="Chat"
        component={SCREENS.Chat}
        options={{
          headerShown: false,
          ...lookOf({
            icons: ['ChatActive', 'ChatInactive'],
            text: 'Chat',
            badgeCount: unreadChats > 9 ? '9+' : unreadChats,
          }),
        }}
        listeners={{ tabPress: () => sendTabPressClickEvent('chat', { unreadChats }) }}
      />
      <Tab.Screen
        name="Carts"
        component={SCREENS.Carts}
        options={lookOf({
          icons: ['CartsActive', 'CartsInactive'],
          text: 'Carts',
          badgeCount: cartCountText,
        })}
        listeners={{ tabPress: () => sendTabPressClickEvent('carts', { unorderedCarts: cartCountText }) }}
      />
    </Tab.Navigator>
  );
}
