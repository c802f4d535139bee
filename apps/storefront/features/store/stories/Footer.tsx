import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { snapCard, snapList } from '@platform/snapToCards';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useLayout } from '@storefront/design/layout/useLayout';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { storyEnquiryDialog } from '@storefront/features/chat/data/storyEnquiryDialog';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ProductLargeCard } from '../catalogue/ProductLargeCard';
import type { ProductRecord } from '../data/CatalogView';
import { CHAT_MSG, CHAT_TEXT } from './copies';
import type { StoriesAnalytics } from './logic/storiesAnalytics';
import type { ViewerStory } from './viewer/ViewerHighlight';

type Props = {
  storeId: string;
  slug: string;
  /** The story on the screen. */
  story: ViewerStory;
  highlightName: string;
  /** The products in the story. */
  listData: ProductRecord[];
  brandColor: string;
  analytics: StoriesAnalytics;
  /** Whether a message was sent from here a moment ago. */
  isMessageSent: boolean;
  onMessageSent: () => void;
  goToChat: () => void;
  goToPDP: (id: string) => void;
  onClose: () => void;
  /** Pauses the story while a finger is on the footer. */
  toggleAnimation: (isPaused: boolean) => void;
};

const GAP = SpacingValue['space-medium'];
const RISE_DELAY_MS = 2000;
const RISE_MS = 500;
const SENT_COLOR = '#4AA66A';

/** The lower end of a story: its products, and the button to ask the seller. */
export function Footer({ listData, analytics, goToPDP, onClose, toggleAnimation, ...story }: Props) {
  const [{ height, measured }, onLayout] = useLayout();
  const presence = useAnimatedValue(0);

  useEffect(() => {
    if (!measured) return;
    const rise = Animated.timing(presence, {
      toValue: 1,
      delay: RISE_DELAY_MS,
      duration: RISE_MS,
      useNativeDriver: NATIVE_DRIVER,
    });
    rise.start();
    return () => rise.stop();
  }, [presence, measured]);

  const openProduct = (id: string) => {
    analytics.sendProductCardClick(id);
    if (isPlatform('web')) onClose();
    goToPDP(id);
  };
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View
      onTouchStart={() => toggleAnimation(true)}
      onTouchEnd={() => toggleAnimation(false)}
      onTouchCancel={() => toggleAnimation(false)}
      style={{ transform: [{ translateY }] }}
    >
      {listData.length > 0 && (
        <Products
          products={listData}
          brandColor={story.brandColor}
          onSeen={analytics.sendProductCardImpression}
          onPress={openProduct}
        />
      )}
      <View onLayout={onLayout}>
        <ChatBar {...story} analytics={analytics} onClose={onClose} />
      </View>
    </Animated.View>
  );
}

type ProductsProps = {
  products: ProductRecord[];
  brandColor: string;
  onSeen: (id: string) => void;
  onPress: (id: string) => void;
};

type Viewable = { changed: { item: ProductRecord; isViewable: boolean }[] };

const HALF = { itemVisiblePercentThreshold: 50, minimumViewTime: 300, waitForInteraction: false };

function Products({ products, brandColor, onSeen, onPress }: ProductsProps) {
  const window = useWindowDimensions();
  const width = Math.ceil(0.82 * (window.width - 2 * GAP));
  const report = useEffectEvent(({ changed }: Viewable) => {
    for (const { item, isViewable } of changed) if (isViewable) onSeen(item.id);
  });
  // Kept in state, as the list keeps the listener that it mounts with.
  const [onViewableItemsChanged] = useState(() => (info: Viewable) => report(info));

  return (
    <FlatList
      horizontal
      data={products}
      keyExtractor={({ id }) => id}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={3}
      viewabilityConfig={HALF}
      onViewableItemsChanged={onViewableItemsChanged}
      {...snapList(width + GAP, GAP)}
      contentContainerStyle={styles.products}
      renderItem={({ item }) => (
        <View style={[styles.card, { width }, snapCard]}>
          <ProductLargeCard
            item={item}
            imageSize={window.width <= 360 ? 100 : 120}
            hideOriginalPrice
            hideBadge
            hideVariants
            onProductPress={() => onPress(item.id)}
            renderCustomCTA={() => (
              <Button
                size="tiny"
                disableElevation
                accessoryRight={<SvgIcon icon="ChevronRight" width={16} height={16} color="color-basic-0" />}
                onPress={() => onPress(item.id)}
                style={[styles.see, { backgroundColor: brandColor }]}
              >
                <Text category="btn5" weight="bold" color="color-basic-0" style={styles.seeText}>
                  See Product
                </Text>
              </Button>
            )}
          />
        </View>
      )}
    />
  );
}

type ChatBarProps = Omit<Props, 'listData' | 'brandColor' | 'goToPDP' | 'toggleAnimation'>;

function ChatBar({
  storeId,
  slug,
  story,
  highlightName,
  analytics,
  isMessageSent,
  onMessageSent,
  goToChat,
  onClose,
}: ChatBarProps) {
  const { bottom } = useSafeAreaInsets();
  const openEnquiry = useOpenDialog(storyEnquiryDialog);

  const press = () => {
    if (isMessageSent) analytics.sendOpenChatClick();
    else analytics.sendBottomBarChatClick();

    if (isMessageSent) {
      if (isPlatform('web')) onClose();
      goToChat();
      return;
    }
    openEnquiry({
      storeId,
      storyData: JSON.stringify({ slug, storyId: story.story_id }),
      highlightName,
      imageUrl: story.mediaId ?? '',
      onSent: onMessageSent,
    });
  };

  return (
    <View
      style={[styles.bar, isPlatform('ios') && { paddingBottom: SpacingValue['space-x-large'] + bottom }]}
    >
      <Pressable accessibilityRole="button" onPress={press} style={styles.chat}>
        {isMessageSent ? (
          <>
            <SvgIcon icon="TickFilled" width={20} height={20} color={SENT_COLOR} />
            <Text category="b3" weight="medium" color="color-basic-0" style={styles.text}>
              {CHAT_TEXT}
            </Text>
            <Text category="b3" weight="bold" color={SENT_COLOR} style={styles.open}>
              OPEN CHAT
            </Text>
          </>
        ) : (
          <>
            <SvgIcon icon="Chat" width={16} height={16} color="color-basic-0" />
            <Text category="b2" weight="bold" color="color-basic-0" style={styles.text}>
              {CHAT_MSG}
            </Text>
            <SvgIcon icon="ChevronRight" width={16} height={16} color="color-basic-0" />
          </>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  products: {
    gap: GAP,
    paddingHorizontal: GAP,
    paddingTop: 16,
    paddingBottom: SpacingValue['space-xx-large'],
  },
  card: { paddingHorizontal: 16, borderRadius: 16, backgroundColor: '#fff' },
  see: { alignSelf: 'flex-start', gap: 0, paddingLeft: 5, paddingRight: 0 },
  seeText: { flexShrink: 1 },
  bar: {
    paddingHorizontal: SpacingValue['space-medium'],
    paddingVertical: SpacingValue['space-x-large'],
    backgroundColor: '#000',
  },
  chat: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: SpacingValue['space-small'],
    borderRadius: 12,
    backgroundColor: '#36393E',
  },
  text: { flex: 1 },
  open: { fontSize: 11 },
});
