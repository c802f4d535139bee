import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { SingleStoreApp } from '@storefront/app/SingleStoreApp';
import { Text } from '@storefront/design/text/Text';
import { CatalogLoader } from '@storefront/features/store/components/CatalogLoader';
import { StorefrontNavBar } from '@storefront/features/store/components/nav-bar/StorefrontNavBar';
import { ShopLoaderMobileView } from '@storefront/features/store/components/ShopLoader';
import { ConcentricCircle } from '@storefront/features/store/components/save-bar/ConcentricCircle';
import { StoreWidgetFollow } from '@storefront/features/store/StoreWidgetFollow';
import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { Session } from '@storefront/shell/Session';
import { ToastProvider } from '@storefront/ui-kit/feedback/ToastProvider';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { SHOPPERS } from '../../services/seeds/shoppers.ts';
import { sessionHeaders } from '../host/session';
import type { GalleryEntry } from './GalleryEntry';
import { StorefrontFrame } from './StorefrontFrame';

type FrameProps = { children: ReactNode };

const NO_INSETS = { top: 0, bottom: 0, left: 0, right: 0 };

Session.getInstance().loadFromHeaders(sessionHeaders(SHOPPERS[0] ?? null));

/** The shopper is signed in. */
export const Frame = ({ children }: FrameProps) => (
  <SafeAreaInsetsContext value={NO_INSETS}>
    <AppStateContainer>
      <StorefrontFrame>
        <ToastProvider>{children}</ToastProvider>
      </StorefrontFrame>
    </AppStateContainer>
  </SafeAreaInsetsContext>
);

type CardProps = { label: string; storeId: string; isFollowing?: boolean };

const Card = ({ label, ...store }: CardProps) => (
  <View style={{ width: 150, gap: 4 }}>
    <View style={{ height: 120, borderRadius: 16, backgroundColor: '#d9b38c' }}>
      <StoreWidgetFollow {...store} />
    </View>
    <Text category="b4">{label}</Text>
  </View>
);

const Hearts = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
    <Card label="followed" storeId="1203" isFollowing />
    <Card label="not followed" storeId="1301" isFollowing={false} />
    <Card label="the same store once more" storeId="1301" />
    <Card label="deleted: the follow is refused" storeId="1901" />
  </View>
);

const Loaders = () => (
  <View style={{ marginHorizontal: -16, gap: 48 }}>
    <ShopLoaderMobileView
      glimpse={{
        name: 'Tara Jewels',
        categories: ['Jewellery', 'Silver'],
        logo: 'IMAGE/tara-jewels/logo',
        cover: 'IMAGE/tara-jewels/earrings-cover',
      }}
    />
    <ShopLoaderMobileView />
    <CatalogLoader />
  </View>
);

const SingleStore = () => (
  <View style={{ height: 700, marginHorizontal: -16 }}>
    <SingleStoreApp slug="tara-jewels" />
  </View>
);

const Tab = createBottomTabNavigator();
const NO_HEADER = { headerShown: false };

const NavBars = () => (
  <View style={{ gap: 24 }}>
    <StorefrontNavBar />
    <StorefrontNavBar shownAsHeader />
  </View>
);

const Bars = () => (
  <View style={{ height: 200, marginHorizontal: -16 }}>
    <NavigationIndependentTree>
      <NavigationContainer>
        <Tab.Navigator screenOptions={NO_HEADER} tabBar={() => null}>
          <Tab.Screen name="Shop" component={NavBars} />
        </Tab.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </View>
);

const Circles = () => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 24 }}>
    <ConcentricCircle icon="BookmarkFilled" iconSize={10} />
    <ConcentricCircle icon="BookmarkFilled" iconSize={30} circleSize={3} />
  </View>
);

export const ENTRIES: GalleryEntry[] = [
  { id: 'store-hearts', title: 'Following a store', Component: Hearts },
  { id: 'store-loaders', title: 'While a store loads', Component: Loaders },
  { id: 'store-nav-bar', title: "A store's pages side by side", Component: Bars },
  { id: 'store-circles', title: 'Saving a store', Component: Circles },
  { id: 'single-store', title: 'A page that is one store', Component: SingleStore },
];
