import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { DorivHomeScreenPlaceHolder } from '@storefront/features/home/components/DorivHomeScreenPlaceHolder';
import { DorivUnlocked } from '@storefront/features/home/components/DorivUnlocked';
import { HeaderGround } from '@storefront/features/home/components/HeaderGround';
import { Masthead } from '@storefront/features/home/components/masthead/Masthead';
import { Header as TabHeader } from '@storefront/features/home/components/tab-header/Header';
import { HeaderWrapper } from '@storefront/features/home/components/tab-header/HeaderWrapper';
import {
  RecentDorivMigrationNudgeProvider,
  useRecentDorivMigrationNudgeContext,
} from '@storefront/features/home/components/tab-header/RecentDorivMigrationNudgeContext';
import { SearchBarWidget } from '@storefront/features/home/SearchBarWidget';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { type ReactNode, useState } from 'react';
import { Animated, Pressable, Text, View } from 'react-native';
import type { GalleryEntry } from './GalleryEntry';

export { Frame } from './store';

const Stack = createNativeStackNavigator();

/** Wrapped in a screen, as headers open others. */
const OnScreen = ({ height, children }: { height: number; children: ReactNode }) => (
  <View style={{ height, marginHorizontal: -16, overflow: 'hidden' }}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Headers">{() => children}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);

RecentDorivTracker.getInstance().add('1203');

function SearchHeader() {
  const animatedValue = useAnimatedValue(0);
  const [isGone, setIsGone] = useState(false);
  const { canShowNudge } = useRecentDorivMigrationNudgeContext();
  const press = () => {
    setIsGone(!isGone);
    Animated.timing(animatedValue, {
      toValue: isGone ? 0 : 1,
      duration: 300,
      useNativeDriver: false,
    }).start();
  };
  return (
    <>
      <HeaderWrapper
        animationDone={false}
        scrolledUp={false}
        headerShown
        searchPlaceholderTexts={['Search for “ceramics”', 'Search for “birthday cake”']}
        animatedValue={animatedValue}
        isTooltipVisible={canShowNudge}
        onSearchWidgetPress={press}
      />
      <Pressable onPress={press} style={{ padding: 16 }}>
        <Text>Move it</Text>
      </Pressable>
    </>
  );
}

function SearchField() {
  const [text, setText] = useState('');
  const [submitted, setSubmitted] = useState('');
  return (
    <>
      <SearchBarWidget
        searchInputProps={{
          searchText: text,
          onChangeText: setText,
          clearSearch: () => setText(''),
          onBackPress: () => setSubmitted('back'),
          onSubmit: query => setSubmitted(query),
          placeholderText: 'Enter the exact brand name here',
        }}
      />
      <Text style={{ marginTop: 12 }}>{submitted}</Text>
    </>
  );
}

function Unlocked() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <OnScreen height={48}>
      <Pressable onPress={() => setIsOpen(true)} style={{ padding: 16 }}>
        <Text>Unlock</Text>
      </Pressable>
      {isOpen && <DorivUnlocked storeName="Kiln & Co" />}
    </OnScreen>
  );
}

export const ENTRIES: GalleryEntry[] = [
  {
    id: 'tab-header',
    title: 'Header of the chats and carts',
    Component: () => (
      <OnScreen height={72}>
        <TabHeader />
      </OnScreen>
    ),
  },
  {
    id: 'masthead',
    title: 'Masthead',
    Component: () => (
      <OnScreen height={380}>
        <HeaderGround>
          <Masthead />
        </HeaderGround>
      </OnScreen>
    ),
  },
  {
    id: 'search-header',
    title: 'Header with a search box, pointed out',
    Component: () => (
      <OnScreen height={200}>
        <RecentDorivMigrationNudgeProvider>
          <SearchHeader />
        </RecentDorivMigrationNudgeProvider>
      </OnScreen>
    ),
  },
  { id: 'search-field', title: 'Search field', Component: SearchField },
  {
    id: 'placeholder',
    title: 'Home while it loads',
    Component: () => (
      <View style={{ height: 844, marginHorizontal: -16 }}>
        <DorivHomeScreenPlaceHolder />
      </View>
    ),
  },
  { id: 'unlocked', title: 'Unlocked (once; clear the storage to see it again)', Component: Unlocked },
];
