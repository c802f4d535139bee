import { LottieView } from '@platform/LottieView';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { BaseWidget } from '@storefront/features/home/widgets/BaseWidget';
import type { WidgetRecord } from '@storefront/features/home/widgets/widgetRecord';
import { FOLLOW_HEART } from '@storefront/features/store/followHeart';
import { type ReactNode, useState } from 'react';
import { Pressable, View } from 'react-native';
import type { GalleryEntry } from './GalleryEntry';

export { StorefrontFrame as Frame } from './StorefrontFrame';

const Stack = createNativeStackNavigator();

/** Wrapped in a screen, as widgets open others. */
const OnScreen = ({ height, children }: { height: number; children: ReactNode }) => (
  <View style={{ height, marginHorizontal: -16 }}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Widgets">{() => children}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);

const Widgets = ({ height, widgets }: { height: number; widgets: WidgetRecord[] }) => (
  <OnScreen height={height}>
    {widgets.map(widget => (
      <View key={widget.id} style={{ marginBottom: 24 }}>
        <BaseWidget widgetType={widget.type} widgetData={widget} />
      </View>
    ))}
  </OnScreen>
);

const store = (id: string, data: object, type = 'STORE_WIDGET'): WidgetRecord => ({
  id,
  type,
  cta: { type: 'STORE_HOME', link: id },
  data: { id, slug: id, enabled: true, brandImage: `IMAGE/${id}/logo`, ...data },
});

const STORES = [
  store('kiln-and-co', {
    name: 'Kiln & Co',
    categories: ['Ceramics', 'Tableware'],
    followerCount: 1500,
    badges: [{ badgeType: 'STAR_SELLER' }],
    bio: 'Thrown on a kick wheel in Khanapur, fired with wood, and sent in more paper than you would believe.',
    interDeliveryConfigType: 'FLAT',
  }),
  store('new-here', { name: 'New Here', followerCount: 5, address: { city: 'Pune' } }),
  store('few', { name: 'Few know it', followerCount: 3, badges: [{ badgeType: 'STAR_SELLER' }] }),
  store('old-lantern', {
    name: 'The Old Lantern and Sons, Purveyors of Light since 1921',
    categories: ['Lamps'],
    enabled: false,
    bio: 'Thank you for the years.',
  }),
];

const header = (id: string, theme?: WidgetRecord['theme']): WidgetRecord => ({
  id,
  type: 'HEADER_WIDGET',
  label: 'Makers',
  title: 'Made by hand, not in a hurry',
  subtitle: 'Nine workshops that still take their time',
  theme,
});

const HEADERS = [
  header('picture', {
    backgroundType: 'IMAGE',
    backgroundLink: 'IMAGE/loved/bouquet.cake.books.teddy-1',
    backgroundOverlayColor: '#3a1a28',
    color: '#ffffff',
  }),
  header('plain', { color: '#4a2a1c' }),
  header('bare'),
];

const VIDEO = [
  header('video', {
    backgroundType: 'VIDEO',
    backgroundLink: 'VIDEO/kiln-and-co/potter',
    backgroundOverlayColor: '#2a1a24',
    color: '#ffffff',
  }),
];

function Hearts() {
  const [follows, setFollows] = useState(false);
  return (
    <View style={{ flexDirection: 'row', gap: 16, backgroundColor: '#444', padding: 16 }}>
      {[40, 200].map(size => (
        <Pressable key={size} accessibilityLabel="Heart" onPress={() => setFollows(!follows)}>
          <LottieView
            key={String(follows)}
            source={follows ? FOLLOW_HEART.mark : FOLLOW_HEART.unmark}
            autoPlay
            loop={false}
            duration={800}
            style={{ width: size, height: size }}
          />
        </Pressable>
      ))}
    </View>
  );
}

export const ENTRIES: GalleryEntry[] = [
  { id: 'hearts', title: 'Follow and unfollow (press)', Component: Hearts },
  { id: 'stores', title: 'Stores in a row', Component: () => <Widgets height={640} widgets={STORES} /> },
  { id: 'headers', title: 'Collection headers', Component: () => <Widgets height={720} widgets={HEADERS} /> },
  {
    id: 'video-header',
    title: 'Collection with a video',
    Component: () => <Widgets height={760} widgets={VIDEO} />,
  },
];
