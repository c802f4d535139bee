import { SmartList } from '@fervola/components/SmartList';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { getIdFromLink } from '@fervola/shell/deeplinks';
import { getWidthHeightStyles } from '@fervola/shell/utilities/getWidthHeightStyles';
import { useOnMount } from '@platform/useOnMount';
import { memo, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CachedHeaderData, SiblingCollection } from '../../logic/collectionRow';
import type { CollectionInfo } from '../../logic/layoutCard';

/** The id is null for a card whose link names no collection. */
export type SiblingPress = (collectionId: string | null, link: string) => void;

type CarouselProps = {
  handleItemsClick: SiblingPress;
  currentCollectionId: string;
  headerTitle?: string | null;
  backendStyle?: CachedHeaderData['backendStyle'];
  collectionEntrySource?: CollectionInfo | null;
};

type Props = CarouselProps & { collection: SiblingCollection[]; hasBackgroundColor: boolean };

/** The related collections as tabs: a tap shows one in place of the current one. */
export const CollectionCarouselStrip = memo(function CollectionCarouselStrip({
  collection,
  hasBackgroundColor,
  ...rest
}: Props) {
  return (
    <View testID="collectionHeader" style={[styles.strip, hasBackgroundColor && styles.filled]}>
      {collection.length > 0 && <CollectionCarousel childrenData={collection} {...rest} />}
    </View>
  );
});

const { COLLECTION_DETAILS } = LOG_SCREEN_NAME;

const CollectionCarousel = memo(function CollectionCarousel({
  childrenData,
  handleItemsClick,
  currentCollectionId,
  headerTitle,
  backendStyle,
  collectionEntrySource,
}: CarouselProps & { childrenData: SiblingCollection[] }) {
  const size = getWidthHeightStyles({ width: 64, height: 64 }, backendStyle ?? {});
  const seen = useRef(new Set<string | null>());

  const contextOf = (card?: SiblingCollection, missing?: '') =>
    convertJsonToString({
      collection_id: currentCollectionId,
      collection_name: headerTitle ?? undefined,
      entry_source: collectionEntrySource ?? undefined,
      ...(card && {
        item_id: getIdFromLink(card.action?.link) ?? missing,
        item_name: card.action?.text ?? missing,
      }),
      globalSearchId: AppGlobals.globalSearchTrackingId,
    });

  useOnMount(() => {
    logImpression(EVENTS.COLLECTION_TAB_VIEW, { screen: COLLECTION_DETAILS, context: contextOf() });
  });

  // The list keeps the listener that it mounts with, so that one calls this ref.
  const tell = useRef((_card: SiblingCollection, _index: number) => {});
  tell.current = (card, index) => {
    if (seen.current.has(card.id)) return;
    seen.current.add(card.id);
    const details = { screen: COLLECTION_DETAILS, position: index + 1, context: contextOf(card, '') };
    logImpression(EVENTS.COLLECTION_TAB_SCROLL, details);
    logImpression(EVENTS.COLLECTION_TAB_ITEM_VIEW, details);
  };

  function press(card: SiblingCollection, index: number) {
    const link = card.action?.link ?? '';
    handleItemsClick(getIdFromLink(link), link);
    logClickEvent(EVENTS.COLLECTION_TAB_CLICK, {
      screen: COLLECTION_DETAILS,
      position: getPosition(index),
      context: contextOf(card),
    });
  }

  return (
    <SmartList
      testID="collectionCarousel"
      role="tablist"
      horizontal
      dataList={childrenData}
      initialNumToRender={5}
      recordEachImpression
      isCollectionCarousal
      dependencies={[currentCollectionId, childrenData]}
      parentContainerStyle={styles.cards}
      onViewRestaurantViewableItemsChanged={(_first, _type, viewable) => {
        for (const { item, index } of viewable) tell.current(item, index ?? 0);
      }}
      renderItem={({ item, index }) => {
        const { imageId, action } = item;
        const isCurrent = getIdFromLink(action?.link) === currentCollectionId;
        return (
          <Pressable
            testID="collectionCarosulClick"
            accessibilityRole="tab"
            accessibilityLabel={action?.text ?? undefined}
            aria-selected={isCurrent}
            onPress={() => press(item, index)}
            style={styles.card}
          >
            {!!imageId && (
              <ImageWithLoader
                imageUrl={formatCloudinaryUrl(imageId, size.width)}
                {...size}
                customStyles={styles.picture}
              />
            )}
            {!!action?.text && (
              <Text
                variant="body_B3_Reg"
                numberOfLines={1}
                textAlign="center"
                style={{ maxWidth: size.width + 16 }}
              >
                {action.text}
              </Text>
            )}
            <View style={[styles.indicator, isCurrent && styles.current]} />
          </Pressable>
        );
      }}
    />
  );
});

const styles = StyleSheet.create({
  strip: {
    width: WINDOW_WIDTH,
    overflow: 'hidden',
    borderBottomLeftRadius: 15,
    borderBottomRightRadius: 15,
  },
  filled: { backgroundColor: COLORS.light.background_Secondary },
  cards: { gap: 16, paddingHorizontal: 16, paddingTop: 12 },
  card: { alignItems: 'center', gap: 6 },
  picture: { borderRadius: 12 },
  indicator: { width: 70, height: 4, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  current: { backgroundColor: COLORS.light.primary },
});
