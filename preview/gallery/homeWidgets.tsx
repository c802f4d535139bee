import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { BaseWidget } from '@storefront/features/home/widgets/BaseWidget';
import type { WidgetRecord } from '@storefront/features/home/widgets/widgetRecord';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { ViewableItemsContext } from '@storefront/ui-kit/widgets/ViewableItemsContext';
import { View } from 'react-native';
import type { GalleryEntry } from './GalleryEntry';

export { Frame } from './store';

const Stack = createNativeStackNavigator();

/** A feed that reports all its widgets as visible at once. */
const SEEN = {
  onViewChange(listener: (token: { item: { id: string }; isViewable: boolean }) => void) {
    const timer = setTimeout(() => {
      for (const id of ['three', 'two', 'animated']) listener({ item: { id }, isViewable: true });
    }, 200);
    return () => clearTimeout(timer);
  },
  onViewableItemsChanged() {},
};

const Feed = ({ height, widgets }: { height: number; widgets: WidgetRecord[] }) => (
  <View style={{ height, marginHorizontal: -16 }}>
    <ViewableItemsContext value={SEEN}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Widgets">
            {() => (
              <IOScrollView>
                {widgets.map(widget => (
                  <BaseWidget key={widget.id} widgetType={widget.type} widgetData={widget} />
                ))}
              </IOScrollView>
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ViewableItemsContext>
  </View>
);

function entry(id: string, title: string, height: number, widgets: object[]): GalleryEntry {
  const feed = <Feed height={height} widgets={widgets as WidgetRecord[]} />;
  return { id, title, Component: () => feed };
}

const banner = (id: string, link = `IMAGE/banner/${id}/teapot.basket.mug-2`) => ({ id, data: { link } });
const carousel = (id: string, widgets: unknown, aspectRatio?: number) => ({
  id,
  type: 'CAROUSEL_WIDGET',
  data: { widgets, aspectRatio },
});

const keywords = (id: string, title: string | undefined, list: unknown, keywordIcon = 'Trending') => ({
  id,
  type: 'KEYWORDS_WIDGET',
  title,
  data: { keywords: list, keywordIcon },
});

const strip = (id: string, data?: object, more: object = {}) => ({
  id,
  type: 'HORIZONTAL_IMAGE_STRIP_WIDGET',
  data,
  ...more,
});

const product = (id: string, data: object | undefined, size = 'SMALL') => ({
  id,
  type: 'PRODUCT_WIDGET',
  size,
  cta: { type: 'PRODUCT_PAGE', link: id },
  data: data && { id, storeId: '1301', slug: 'tara-jewels', storeName: 'Tara Jewels', ...data },
});
const stack = (id: string, widgets: object[], columns = 2) => ({
  id,
  type: 'STACK_WIDGET',
  data: { widgets, stackInfo: { columns } },
});

const photo = (at: number) => `IMAGE/tara-jewels/earrings-${at}`;
const star = [{ badgeType: 'STAR_SELLER' }];
const LONG = {
  name: 'Courtyard jhumkas with hand-set glass, brass and a little bell that only you can hear',
  storeName: 'The Honourable Society of Jewellers',
  storeBadges: star,
  price: 1234567.5,
  discountedPrice: 1111111,
  discountPercent: 10,
  variantOptionDetails: {
    options: [
      { displayName: 'Stones and their settings', values: ['a', 'b'] },
      { displayName: 'Size', values: ['S', 'M', 'L'] },
      { displayName: 'Colour', values: ['red'] },
    ],
  },
};

export const ENTRIES: GalleryEntry[] = [
  entry('carousels', 'Banners: three, two with a broken one, one, none', 1100, [
    carousel('three', [banner('One'), banner('Two'), banner('Three')], 0.6),
    carousel(
      'two',
      [banner('broken', 'http://localhost:1/missing.png'), null, { id: 'x' }, banner('Next')],
      0.5,
    ),
    carousel('one', [banner('Alone')], 0.4),
    carousel('none', []),
    carousel('no list', 'nothing'),
  ]),
  entry('animated-carousel', 'Banners: a picture, an animation, a picture', 420, [
    carousel('animated', [banner('First'), banner('order', 'order-placed.json'), banner('Last')]),
  ]),
  entry('keywords', 'Keywords: few, many, long ones, none', 700, [
    keywords('few', 'Trending searches', ['Jhumkas', 'Cake']),
    keywords(
      'many',
      undefined,
      Array.from({ length: 20 }, (_, at) => `Keyword ${at}`),
      'History',
    ),
    keywords('long', 'Your searches', [
      'Sixteen letters!',
      'Seventeen letters',
      null,
      7,
      'Jhumkas',
      'Jhumkas',
    ]),
    keywords('none', 'Never shown', []),
    keywords('broken', 'Never shown', { a: 1 }),
  ]),
  entry('image-strips', 'Pictures that drift: one, no pictures, no data', 1100, [
    strip(
      'one',
      { images: ['IMAGE/makers/mug-strip-3x5'] },
      { title: 'One picture', cta: { text: 'Sell', link: 'javascript:alert(1)' } },
    ),
    strip(
      'wordy',
      {
        logo: 'static-assets/brenzo_doriv_orange',
        footerText: 'Thirty thousand makers are here already, and each of them once began with one',
      },
      {
        title: 'Make something worth having? Then sell it here, on a page of your own',
        subtitle: 'Your own site in ten minutes, without a line of code',
      },
    ),
    strip('bare'),
  ]),
  entry('small-products', 'Products side by side: long texts, few data, broken data', 1500, [
    stack('small', [
      product('long', { ...LONG, image: photo(1) }),
      product('no-price', { name: 'Made for you', image: photo(2) }),
      product('no-picture', { name: 'No picture', price: 100 }),
      product('gift', {
        name: 'A gift',
        image: photo(3),
        price: 500,
        discountedPrice: 0,
        discountPercent: 100,
      }),
      product('broken', { name: 'Broken', image: photo(4), price: 1, storeBadges: 'none' }),
      product('nameless', { storeName: undefined, storeId: undefined, image: 'http://localhost:1/no.png' }),
    ]),
  ]),
  entry('large-products', 'Large products: long texts and 12 photos, a video, no photos', 2200, [
    stack('large', [
      product(
        'long',
        { ...LONG, mediaIds: Array.from({ length: 12 }, (_, at) => photo(at)), storeFollowersCount: 1234 },
        'LARGE',
      ),
      product(
        'video',
        {
          name: 'Thrown bowl',
          price: 900,
          mediaIds: ['VIDEO/kiln-and-co/potter', photo(2)],
          storeId: '1203',
          isStoreFollowed: true,
        },
        'LARGE',
      ),
      product('bare', { name: 'No photos', storeId: undefined }, 'LARGE'),
    ]),
  ]),
];
