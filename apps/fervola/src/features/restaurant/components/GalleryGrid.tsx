import { EmptyPage } from '@fervola/components/EmptyPage';
import images from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { ScreenModal } from '@fervola/design/ScreenModal';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression, logScreenViewed } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { VIEWABILITY_CONFIG, WINDOW_WIDTH } from '@fervola/shell/constants';
import { MEDIA_TYPE, WIDGET_TYPE } from '@fervola/shell/enumerations';
import { useOnMount } from '@platform/useOnMount';
import { useEffect, useRef, useState } from 'react';
import { FlatList, type ListViewToken, Pressable, StyleSheet, View } from 'react-native';
import { ImageViewModal, type MediaFile } from '../ImageViewModal';

type Props = { data?: readonly (MediaFile | null)[] | null; type?: string; restaurantId?: string };

const MENU = {
  screen: LOG_SCREEN_NAME.MENU,
  viewer: LOG_SCREEN_NAME.MENU_IMAGE_VIEWER,
  scroll: EVENTS.MENU_LIST_FOOD_SCROLL,
  click: EVENTS.MENU_LIST_FOOD_CLICK,
};
const GALLERY = {
  screen: LOG_SCREEN_NAME.GALLERY,
  viewer: LOG_SCREEN_NAME.GALLERY_IMAGE_VIEW,
  scroll: EVENTS.GALLERY_LIST_SCROLL,
  click: EVENTS.GALLERY_LIST_CLICK,
};

/** Menu pages in one column, or photos in two; a tap shows one in full. */
export function GalleryGrid({ data, type = WIDGET_TYPE.MenuMedia, restaurantId }: Props) {
  const isMenu = type === WIDGET_TYPE.MenuMedia;
  const names = isMenu ? MENU : GALLERY;
  const files = data?.filter(file => file !== null) ?? [];
  const [opened, setOpened] = useState<number>();
  const list = useRef<FlatList<MediaFile>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another album begins at its top.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [data]);

  // The list takes its listeners once, when it mounts.
  const [pairs] = useState(() => [
    {
      viewabilityConfig: VIEWABILITY_CONFIG,
      onViewableItemsChanged({ changed: [first] }: { changed: ListViewToken[] }) {
        if (!first) return;
        const position = getPosition(first.index ?? undefined);
        logImpression(names.scroll, { screen: names.screen, position, context: restaurantId });
      },
    },
  ]);

  useOnMount(() => logScreenViewed(names.screen));

  function open(index: number) {
    setOpened(index);
    logClickEvent(names.click, { screen: names.screen, position: index + 1, context: restaurantId });
  }

  function close() {
    setOpened(undefined);
    logClickEvent(EVENTS.BACK_CLICK, { screen: names.viewer, context: restaurantId });
  }

  const width = isMenu ? WINDOW_WIDTH - 30 : WINDOW_WIDTH / 2 - 4;
  return (
    <>
      <FlatList
        key={type}
        ref={list}
        testID="grid-image-view"
        data={files}
        numColumns={isMenu ? 1 : 2}
        keyExtractor={(file, index) => `${file.type}${index}`}
        showsVerticalScrollIndicator={false}
        viewabilityConfigCallbackPairs={pairs}
        contentContainerStyle={styles.list}
        ListEmptyComponent={EmptyPage}
        renderItem={({ item, index }) => (
          <GridTile
            file={item}
            index={index}
            width={width}
            height={isMenu ? undefined : width}
            onPress={() => open(index)}
          />
        )}
      />
      <ScreenModal
        testID="image-view-modal"
        visible={opened !== undefined}
        animationType="fade"
        statusBarTranslucent
        onRequestClose={close}
      >
        {opened !== undefined && (
          <ImageViewModal
            data={files}
            selectedIndex={opened}
            onLeftIconPress={close}
            type={type}
            restaurantId={restaurantId}
          />
        )}
      </ScreenModal>
    </>
  );
}

type TileProps = { file: MediaFile; index: number; width: number; height?: number; onPress: () => void };

function GridTile({ file, index, width, height, onPress }: TileProps) {
  const isVideo = file.type === MEDIA_TYPE.VIDEO;
  return (
    <View
      testID="image-container"
      style={[styles.frame, height ? (index % 2 ? styles.right : styles.left) : styles.page]}
    >
      <Pressable
        testID="image-element"
        accessibilityRole="button"
        accessibilityLabel={file.name || `${isVideo ? 'Video' : 'Photo'} ${index + 1}`}
        onPress={onPress}
      >
        <ImageWithLoader
          imageUrl={formatCloudinaryUrl(isVideo ? file.placeholder?.url : file.url, width)}
          width={width}
          height={height}
        />
        {isVideo && (
          <View testID="play_icon" style={styles.play}>
            <StaticImage imageSrc={images.play_icon} imageStyle={styles.playIcon} />
          </View>
        )}
      </Pressable>
    </View>
  );
}

const PLAY = WINDOW_WIDTH / 21.17;

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 50 },
  frame: { marginVertical: 4 },
  page: { marginHorizontal: 15 },
  left: { marginRight: 4 },
  right: { marginLeft: 4 },
  play: { position: 'absolute', top: 7, left: 8 },
  playIcon: { width: PLAY, height: PLAY },
});
