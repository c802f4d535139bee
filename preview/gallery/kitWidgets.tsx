import { LottieView } from '@platform/LottieView';
import { Button } from '@storefront/design/controls/Button';
import { Toggle } from '@storefront/design/controls/Toggle';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { AppConfig } from '@storefront/shell/AppConfig';
import {
  AddedToCartMsg,
  ConsumerReturnOrderMessage,
  CouponWithTextMessage,
  InitiatedReviewMessage,
  ReturnOrderMessage,
  SubmittedReviewMessage,
  ViewStoryMessage,
} from '@storefront/ui-kit/component-package';
import { AnimatedDotIndicators } from '@storefront/ui-kit/widgets/AnimatedDotIndicators';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import { Badge } from '@storefront/ui-kit/widgets/Badge';
import { Breadcrumbs } from '@storefront/ui-kit/widgets/Breadcrumbs';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { ConfirmDialog } from '@storefront/ui-kit/widgets/ConfirmDialog';
import { CustomSwitch, SelectedOption } from '@storefront/ui-kit/widgets/CustomSwitch';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { DottedUnderlineText } from '@storefront/ui-kit/widgets/DottedUnderlineText';
import {
  DrawerBottomSheet,
  type DrawerBottomSheetMethods,
} from '@storefront/ui-kit/widgets/DrawerBottomSheet';
import { FreeTag } from '@storefront/ui-kit/widgets/FreeTag';
import { OrderItemSummary } from '@storefront/ui-kit/widgets/OrderItemSummary';
import { OverlayLoader } from '@storefront/ui-kit/widgets/OverlayLoader';
import { ParsedText } from '@storefront/ui-kit/widgets/ParsedText';
import { PaymentDowntimeNudge } from '@storefront/ui-kit/widgets/PaymentDowntimeNudge';
import { PerfMetricsWidget } from '@storefront/ui-kit/widgets/PerfMetricsWidget';
import { PressableChip } from '@storefront/ui-kit/widgets/PressableChip';
import { ReadMoreText } from '@storefront/ui-kit/widgets/ReadMoreText';
import { RupeeText } from '@storefront/ui-kit/widgets/RupeeText';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { SliderIndicator } from '@storefront/ui-kit/widgets/SliderIndicator';
import { SocialMetricsWidget } from '@storefront/ui-kit/widgets/SocialMetricsWidget';
import { StarRating } from '@storefront/ui-kit/widgets/StarRating';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { VerticalTextSlider } from '@storefront/ui-kit/widgets/VerticalTextSlider';
import {
  ViewableItemsContext,
  ViewableItemsContextProvider,
} from '@storefront/ui-kit/widgets/ViewableItemsContext';
import { WidgetAnimator } from '@storefront/ui-kit/widgets/WidgetAnimator';
import { WidgetShaker } from '@storefront/ui-kit/widgets/WidgetShaker';
import { type ReactNode, use, useRef, useState } from 'react';
import { Animated, FlatList, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { GalleryEntry } from './GalleryEntry';

export { StorefrontFrame as Frame } from './StorefrontFrame';

const STORY =
  'My grandmother taught me to throw clay on a wheel that my grandfather had built from an old scooter. Today eleven of us work in the same yard, and every cup still dries two days in the shade before it meets the fire.';

const Column = ({ children }: { children: ReactNode }) => <View style={{ gap: 16 }}>{children}</View>;
const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 }}>{children}</View>
);

const Animations = () => (
  <Row>
    {[false, true].map(loop => (
      <LottieView
        key={String(loop)}
        source={`${AppConfig.IMAGEKIT_MEDIA_BASE_URL}/static-assets/order-placed.json`}
        autoPlay
        loop={loop}
        duration={loop ? 4000 : undefined}
        style={{ width: 140, height: 140 }}
      />
    ))}
  </Row>
);

const Shimmers = () => (
  <Column>
    <Shimmer height={120} style={{ borderRadius: 16 }} />
    <Row>
      <Shimmer width={48} height={48} style={{ borderRadius: 24 }} />
      <View style={{ flex: 1, gap: 8 }}>
        <Shimmer height={16} style={{ borderRadius: 8 }} />
        <Shimmer width="60%" height={16} style={{ borderRadius: 8 }} />
      </View>
    </Row>
  </Column>
);

const Dividers = () => (
  <Column>
    <Divider />
    <Divider color="color-primary" />
    <View style={{ flexDirection: 'row', height: 24, gap: 16 }}>
      <Text>Left</Text>
      <Divider horizontal={false} />
      <Text>Right</Text>
    </View>
  </Column>
);

function ConfirmDialogs() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <Row>
      {['plain', 'full', 'long', 'loading'].map(name => (
        <Button key={name} size="small" onPress={() => setOpen(name)}>
          {name}
        </Button>
      ))}
      {open === 'plain' && <ConfirmDialog onClose={close} onPressCancel={close} onPressContinue={close} />}
      <ConfirmDialog
        open={open === 'full' || open === 'loading'}
        loading={open === 'loading'}
        onClose={close}
        onPressCancel={close}
        onPressContinue={() => setOpen('loading')}
        title="Cancel the payment?"
        description="Your cart is kept, so you can pay later."
      />
      <ConfirmDialog
        open={open === 'long'}
        onClose={close}
        disableBackdropClose={false}
        title="Take all products of The Old Town Candle and Lantern Company out of your cart?"
        description="A cart holds products of one store. Those of the other store go back on the shelf, and its coupon can be used again."
        cancelBtnText="Keep the other cart"
        onPressCancel={close}
        continueBtnText="Replace it"
        onPressContinue={close}
      />
    </Row>
  );
}

function SliderIndicators() {
  const [slide, setSlide] = useState(0);
  return (
    <View style={{ gap: 12, padding: 12, borderRadius: 12, backgroundColor: '#7a8b99' }}>
      {[2, 5, 12].map(count => (
        <SliderIndicator key={count} count={count} currentSlideIndex={Math.min(slide, count - 1)} />
      ))}
      <Button size="small" color="secondary" onPress={() => setSlide((slide + 1) % 12)}>
        Next slide
      </Button>
    </View>
  );
}

const CARDS = ['#c9553d', '#3d7ac9', '#3fa66a', '#b58a1f', '#7a4bb5'];

function DotIndicators() {
  const scrolled = useAnimatedValue(0);
  const { value } = useTheme();
  return (
    <Column>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrolled } } }], {
          useNativeDriver: false,
        })}
        style={{ width: 280, alignSelf: 'center' }}
      >
        {CARDS.map(color => (
          <View key={color} style={{ width: 280, height: 100, borderRadius: 16, backgroundColor: color }} />
        ))}
      </Animated.ScrollView>
      <AnimatedDotIndicators
        scrollAnimatedValue={scrolled}
        numberOfCards={CARDS.length}
        scrollWidth={280}
        activeColor={value['color-primary']}
        inActiveColor={value['color-basic-30']}
      />
    </Column>
  );
}

function Loader() {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <Button
        onPress={() => {
          setIsVisible(true);
          setTimeout(() => setIsVisible(false), 2500);
        }}
      >
        Block the app for a moment
      </Button>
      <OverlayLoader visible={isVisible} />
    </>
  );
}

const Cards = () => (
  <Card>
    <Text weight="bold">Delivery in 3 days</Text>
    <Text category="b2">Packed with care by Meera's Pottery.</Text>
  </Card>
);

const Badges = () => (
  <Row>
    {[1, 12, 120, '3', 0, '0'].map(count => (
      <View key={`${typeof count} ${count}`} style={{ padding: 8 }}>
        <SvgIcon icon="Chat" width={28} height={28} />
        <Badge count={count} />
      </View>
    ))}
    <View style={{ padding: 8 }}>
      <SvgIcon icon="Chat" />
      <Badge count={7} size={18} />
    </View>
    <RupeeText category="h3" />
  </Row>
);

const OrderLines = () => (
  <Column>
    <OrderItemSummary
      imageId="IMAGE/gallery/picture-3"
      productName="Clay cup"
      variantText=" (Blue, Large)"
      quantity={3}
      price={8.2 * 3}
    />
    <OrderItemSummary
      productName="Hand-painted serving bowl with a lid, for festivals and large families"
      variantText=" (Green, 32 cm)"
      quantity={12}
      price={23988}
      discountedPrice={19188}
    />
  </Column>
);

const SEARCHES = ['Search for "candles"', 'Search for "cups"', 'Search for "a birthday gift for my sister"'];

function TextSliders() {
  const [isStopped, setIsStopped] = useState(false);
  return (
    <Column>
      <View style={{ height: 48, overflow: 'hidden' }}>
        <VerticalTextSlider texts={SEARCHES} height={48} slideDelay={2000} stopAnimation={isStopped} />
      </View>
      <View style={{ height: 24, overflow: 'hidden' }}>
        <VerticalTextSlider texts={['One text stands still']} height={24} slideDelay={500} />
      </View>
      <Button size="small" onPress={() => setIsStopped(true)}>
        Stop for good
      </Button>
    </Column>
  );
}

const Chips = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
    <PressableChip title="Candles" />
    <PressableChip title="Handmade soaps" icon="Tag" iconSize={16} iconColor="color-primary" />
    <PressableChip title="Sixteen letters!" titleLimit={8} />
    <PressableChip title="Not now" isDisabled />
    <PressableChip
      title="Everything for a long weekend in the mountains with friends"
      icon="Suitcase"
      iconSize={16}
      iconColor="color-basic-60"
    />
  </View>
);

function ParsedTexts() {
  const [pressed, setPressed] = useState('nothing yet');
  const { value } = useTheme();
  const [rules] = useState(() =>
    (['url', 'phone', 'email'] as const).map(type => ({
      type,
      style: { color: value['color-primary'], textDecorationLine: 'underline' },
      onPress: setPressed,
    })),
  );
  return (
    <Column>
      <ParsedText parse={rules} category="b2">
        Call 9845012345 before six, write to meera@pottery.example or see www.pottery.example/cups?color=blue.
      </ParsedText>
      <Text category="b2">{`Pressed: ${pressed}`}</Text>
    </Column>
  );
}

const MoreTexts = () => (
  <Column>
    <ReadMoreText
      text={STORY}
      maxLengthCount={100}
      textProps={{ category: 'b2' }}
      expandedTextProps={{ category: 'b2', weight: 'bold', color: 'color-primary' }}
      collapsedTextProps={{ category: 'b2', weight: 'bold', color: 'color-primary' }}
    />
    <ReadMoreText text="Short texts have no more to read." maxLengthCount={100} />
    <View style={{ alignItems: 'flex-start' }}>
      <DottedUnderlineText category="b2" underlineColor="color-basic-45" underlineDistance="space-xxx-small">
        AWB 7721 0045 331
      </DottedUnderlineText>
    </View>
    <Breadcrumbs>
      {['Home', 'Kitchen', 'Cups', 'Espresso cups', 'Blue'].map(name => (
        <Text key={name} category="b2">
          {name}
        </Text>
      ))}
    </Breadcrumbs>
  </Column>
);

function Switches() {
  const [selected, setSelected] = useState(SelectedOption.Option2);
  return (
    <Column>
      <CustomSwitch
        option1="Delivery"
        option2="Pick-up"
        selectedOption={selected}
        onSelectSwitch={setSelected}
      />
      <Text category="b2">{`Selected: ${SelectedOption[selected]}`}</Text>
    </Column>
  );
}

function Drawer() {
  const sheet = useRef<DrawerBottomSheetMethods>(null);
  const [state, setState] = useState('closed');
  return (
    <View style={{ height: 500, overflow: 'hidden', gap: 12 }}>
      <Row>
        <Button size="small" onPress={() => sheet.current?.expand()}>
          Expand
        </Button>
        <Button size="small" color="secondary" onPress={() => sheet.current?.close()}>
          Close
        </Button>
        <Text category="b2">{state}</Text>
      </Row>
      <DrawerBottomSheet
        ref={sheet}
        heightWhenOpened={180}
        maxSnapToPercent={50}
        onOpenCb={() => setState('opened')}
        onOpenMaxHeightCb={() => setState('full')}
        onCloseCb={() => setState('closed')}
        headerComponent={() => (
          <Text weight="bold" style={{ paddingHorizontal: 16 }}>
            Filters
          </Text>
        )}
      >
        <Text category="b2" style={{ padding: 16 }}>
          {STORY.repeat(4)}
        </Text>
      </DrawerBottomSheet>
    </View>
  );
}

const Strip = () => (
  <View style={{ flexDirection: 'row', gap: 8 }}>
    {CARDS.map(color => (
      <View key={color} style={{ width: 96, height: 72, borderRadius: 12, backgroundColor: color }} />
    ))}
  </View>
);

function Marquees() {
  const { onViewableItemsChanged } = use(ViewableItemsContext);
  const [isInView, setIsInView] = useState(true);
  const report = (isViewable: boolean) => {
    setIsInView(isViewable);
    onViewableItemsChanged({ changed: [{ item: { id: 'cards' }, isViewable }], viewableItems: [] });
  };
  return (
    <Column>
      <WidgetAnimator dividerWidth={8} speed={20} widgetId="cards">
        <Strip />
      </WidgetAnimator>
      <WidgetAnimator dividerWidth={8} speed={20} widgetId="cards" isLTR cloneOffset={8}>
        <FlatList
          horizontal
          data={CARDS}
          renderItem={({ item }) => (
            <View
              style={{ width: 96, height: 72, marginRight: 8, borderRadius: 12, backgroundColor: item }}
            />
          )}
        />
      </WidgetAnimator>
      <Row>
        <Toggle checked={isInView} onChange={report} aria-label="In view" />
        <Text category="b2">In view</Text>
      </Row>
    </Column>
  );
}

const MarqueesInFeed = () => (
  <ViewableItemsContextProvider>
    <Marquees />
  </ViewableItemsContextProvider>
);

function Shaker() {
  const [isShaking, setIsShaking] = useState(false);
  return (
    <Column>
      <WidgetShaker shake={isShaking} setShake={setIsShaking}>
        <Card>
          <Text>Please choose a size first</Text>
        </Card>
      </WidgetShaker>
      <Button onPress={() => setIsShaking(true)}>Shake it</Button>
    </Column>
  );
}

function Ratings() {
  const [rating, setRating] = useState(0);
  return (
    <Column>
      <StarRating onPress={setRating} iconProps={{ color: 'color-primary' }} />
      <StarRating ratingCount={3} showFilled iconSize={32} onPress={setRating} />
      <StarRating
        ratingCount={4}
        isDisabled
        showFilled
        iconSize={16}
        starColor="color-basic-30"
        unselectedStarIcon="StarFilled"
      />
      <Text category="b2">{`Pressed: ${rating}`}</Text>
    </Column>
  );
}

const SellerBadges = () => (
  <View style={{ alignItems: 'flex-start', gap: 16 }}>
    <Row>
      <StarSellerBadge />
      <StarSellerBadge showPrimaryText />
      <StarSellerBadge showSecondaryText />
      <StarSellerBadge showPrimaryText showSecondaryText iconSize={16} onPress={() => {}} />
    </Row>
    <Row>
      <FreeTag />
      <FreeTag scale={1.2} />
      <FreeTag variant="inverse" />
    </Row>
  </View>
);

const Metrics = () => (
  <Column>
    <View style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
      <PerfMetricsWidget icon="BoltFilled" title="Replies fast" text="within 10 min" />
      <PerfMetricsWidget icon="Truck" text="2 to 4 days" />
    </View>
    <Row>
      <SocialMetricsWidget
        logo="static-assets/social-metrics-logos/instagram"
        icon="StarFilled"
        header="4.8"
        subtext="1.2K reviews"
        onPress={() => {}}
      />
      <SocialMetricsWidget header="12.4K" subtext="followers" />
    </Row>
  </Column>
);

function Downtime() {
  const [isDown, setIsDown] = useState(true);
  return (
    <Column>
      <Toggle checked={isDown} onChange={setIsDown} aria-label="Payments down" />
      <View>
        <PaymentDowntimeNudge showNudge={isDown}>
          <Card>
            <Text weight="bold">Pay by UPI</Text>
            <Button onPress={() => {}}>Pay ₹499</Button>
          </Card>
        </PaymentDowntimeNudge>
      </View>
    </Column>
  );
}

const never = new Promise<never>(() => {});
const Waiting = () => use(never);

const Waits = () => (
  <Column>
    <AsyncComponent>
      <Waiting />
    </AsyncComponent>
    <AsyncComponent fallback={Shimmers}>
      <Waiting />
    </AsyncComponent>
    <AsyncComponent>
      <Text>Ready</Text>
    </AsyncComponent>
  </Column>
);

/** The bubble that the chat draws around its cards. */
const Bubble = ({ children }: { children: ReactNode }) => {
  const { value } = useTheme();
  return (
    <View
      style={{
        alignSelf: 'flex-start',
        padding: 12,
        borderRadius: 16,
        backgroundColor: value['color-background-secondary'],
      }}
    >
      {children}
    </View>
  );
};

const ReviewCards = () => (
  <SafeAreaProvider style={{ gap: 16 }}>
    <Bubble>
      <InitiatedReviewMessage
        message={{ payload: { description: 'How did you like "Clay cup" and 2 other products?' } }}
        imageIds={['IMAGE/gallery/picture-3']}
        imageSize={56}
      />
    </Bubble>
    <Bubble>
      <SubmittedReviewMessage rating={4} text={STORY} imageId="IMAGE/gallery/picture-4" />
    </Bubble>
    <Bubble>
      <SubmittedReviewMessage rating={3} />
    </Bubble>
    <Bubble>
      <SubmittedReviewMessage rating={5} text="Lovely, thank you!" />
    </Bubble>
  </SafeAreaProvider>
);

const COUPON = {
  discountPercent: 20,
  maxDiscountAmount: 100,
  minOrderValue: 500,
  code: 'POTTERY20',
  active: true,
};

const CouponCards = () => (
  <Column>
    <Bubble>
      <CouponWithTextMessage
        message={{
          payload: {
            couponData: COUPON,
            brandColor: '#2c7a6b',
            brandImageId: 'IMAGE/gallery/picture-5',
            text: 'For your next order, with love from all of us.',
          },
        }}
        onPress={() => {}}
      />
    </Bubble>
    <Bubble>
      <CouponWithTextMessage
        message={{
          payload: {
            couponData: {
              type: 'DISCOUNT_TYPE_FREE_DELIVERY',
              code: 'A-VERY-LONG-COUPON-CODE',
              minOrderValue: 499,
            },
            brandColor: '#2c7a6b',
            brandImageId: 'IMAGE/gallery/picture-5',
            city: 'Thiruvananthapuram',
          },
        }}
      />
    </Bubble>
    <Bubble>
      <CouponWithTextMessage message={{ payload: { text: 'A message that lost its coupon' } }} />
    </Bubble>
  </Column>
);

const RETURN = {
  payload: {
    orderId: '7721',
    text: 'Size or fit issue',
    itemsTitle: 'Hand-painted serving bowl with a lid and 2 others',
    comments: 'The lid is too small.',
    phoneNumber: '9845012345',
  },
};

const OtherCards = () => (
  <Column>
    <ViewStoryMessage
      message={{
        payload: {
          imageUrl: 'IMAGE/gallery/picture-6',
          highlightName: 'New in the shop',
          text: 'Is the blue one still there?',
        },
      }}
      onPress={() => {}}
    />
    <Bubble>
      <ConsumerReturnOrderMessage message={RETURN} isPublisher />
    </Bubble>
    <Bubble>
      <ConsumerReturnOrderMessage
        message={{ payload: { ...RETURN.payload, text: 'We send a new lid.', comments: '' } }}
      />
    </Bubble>
    <Bubble>
      <ReturnOrderMessage message={RETURN} isPublisher />
    </Bubble>
    <AddedToCartMsg
      message={{
        payload: { productName: 'Hand-painted serving bowl with a lid, for festivals and large families' },
      }}
    />
  </Column>
);

export const ENTRIES: GalleryEntry[] = [
  { id: 'text-slider', title: 'VerticalTextSlider', Component: TextSliders },
  { id: 'chips', title: 'PressableChip', Component: Chips },
  { id: 'parsed-text', title: 'ParsedText', Component: ParsedTexts },
  {
    id: 'more-texts',
    title: 'ReadMoreText, DottedUnderlineText, Breadcrumbs',
    Component: MoreTexts,
  },
  { id: 'confirm-dialog', title: 'ConfirmDialog', Component: ConfirmDialogs },
  { id: 'slider-indicator', title: 'SliderIndicator', Component: SliderIndicators },
  { id: 'lottie', title: 'LottieView', Component: Animations },
  { id: 'shimmer', title: 'Shimmer', Component: Shimmers },
  { id: 'divider', title: 'Divider', Component: Dividers },
  { id: 'drawer', title: 'DrawerBottomSheet', Component: Drawer },
  { id: 'switch', title: 'CustomSwitch', Component: Switches },
  { id: 'marquee', title: 'WidgetAnimator', Component: MarqueesInFeed },
  { id: 'shaker', title: 'WidgetShaker', Component: Shaker },
  { id: 'dot-indicators', title: 'AnimatedDotIndicators', Component: DotIndicators },
  { id: 'overlay-loader', title: 'OverlayLoader', Component: Loader },
  { id: 'card', title: 'Card', Component: Cards },
  { id: 'badge', title: 'Badge, RupeeText', Component: Badges },
  { id: 'order-line', title: 'OrderItemSummary', Component: OrderLines },
  { id: 'rating', title: 'StarRating', Component: Ratings },
  { id: 'seller-badges', title: 'StarSellerBadge, FreeTag', Component: SellerBadges },
  { id: 'metrics', title: 'PerfMetricsWidget, SocialMetricsWidget', Component: Metrics },
  { id: 'downtime', title: 'PaymentDowntimeNudge', Component: Downtime },
  { id: 'review-cards', title: 'Chat cards: reviews', Component: ReviewCards },
  { id: 'coupon-cards', title: 'Chat cards: coupons', Component: CouponCards },
  { id: 'other-cards', title: 'Chat cards: story, return, cart', Component: OtherCards },
  { id: 'async', title: 'AsyncComponent', Component: Waits },
];
