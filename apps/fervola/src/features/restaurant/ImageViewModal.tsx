import { FvPageWrapper } from '@fervola/components/FvPageWrapper';
import { IconButton } from '@fervola/components/IconButton';
import { IconType } from '@fervola/design/Icon';
import { ChervonRight } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { logScreenViewed } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { MEDIA_TYPE, WIDGET_TYPE } from '@fervola/shell/enumerations';
import { useOnMount } from '@platform/useOnMount';
import { useMemo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { MediaViewer } from './components/viewer/MediaViewer';

type Words = string | null;
/** A photo, a video or a page of a menu. */
export type MediaFile = {
  type?: Words;
  url?: Words;
  name?: Words;
  description?: Words;
  placeholder?: { type?: Words; url?: Words } | null;
};

type Props = {
  data?: readonly (MediaFile | null)[] | null;
  selectedIndex?: number;
  onLeftIconPress?: () => void;
  /** The widget that the files belong to, for analytics. */
  type?: string;
  restaurantId?: string;
  showIndexIndicator?: boolean;
  /** Opens all of the restaurant's pictures. */
  onPress?: () => void;
  showViewGalleryCta?: boolean;
  showTitle?: boolean;
  backgroundWhite?: boolean;
  /** The title of a file without a name. */
  leftTitle?: string;
};

const SCREENS: Record<string, string> = {
  [WIDGET_TYPE.GalleryMedia]: LOG_SCREEN_NAME.GALLERY_IMAGE_VIEW,
  [WIDGET_TYPE.MenuMedia]: LOG_SCREEN_NAME.MENU_IMAGE_VIEWER,
};

/** Pictures, menu pages and videos in full size. */
export function ImageViewModal({
  data,
  selectedIndex = 0,
  onLeftIconPress,
  type = '',
  restaurantId,
  showIndexIndicator,
  onPress,
  showViewGalleryCta = false,
  showTitle = false,
  backgroundWhite = false,
  leftTitle = '',
}: Props) {
  const [currentIndex, setCurrentIndex] = useState(selectedIndex);
  const { VIEW_GALLERY } = useUpdatedLocalization('RESTAURANT-DETAIL.GALLERY');
  const files = useMemo(() => data?.filter(file => file !== null) ?? [], [data]);
  const items = useMemo(
    () =>
      files.map(({ type: mediaType, url }) => {
        const isVideo = mediaType === MEDIA_TYPE.VIDEO;
        return {
          mediaType: isVideo ? MEDIA_TYPE.VIDEO : MEDIA_TYPE.IMAGE,
          url: formatCloudinaryUrl(url, WINDOW_WIDTH, 0, isVideo),
        };
      }),
    [files],
  );

  useOnMount(() => {
    const screen = SCREENS[type];
    if (screen) logScreenViewed(screen);
  });

  const back = (
    <View style={styles.left}>
      <IconButton
        type={IconType.arrowBack}
        size={20}
        fillColor={backgroundWhite ? 'text_Highest_Emphasis' : 'background_Primary'}
        accessibilityLabel="Back"
        handlePress={onLeftIconPress}
      />
      {showTitle && (
        <Text
          variant="body_B1_Bold"
          color={backgroundWhite ? 'text_Highest_Emphasis' : 'background_Primary'}
          accessibilityRole="header"
          numberOfLines={1}
          style={styles.title}
        >
          {files[currentIndex]?.name || leftTitle}
        </Text>
      )}
    </View>
  );

  return (
    <FvPageWrapper
      style={{ backgroundColor: backgroundWhite ? COLORS.custom.white : COLORS.custom.black }}
      showAppBar
      appBarProps={{
        parentContainerStyle: styles.bar,
        leftComponent: back,
        rightComponent: showViewGalleryCta && (
          <Pressable accessibilityRole="button" hitSlop={12} onPress={onPress} style={styles.gallery}>
            <Text variant="body_B1_Bold" color="background_Primary">
              {VIEW_GALLERY}
            </Text>
            <ChervonRight width={12} height={12} fillColor={COLORS.custom.white} />
          </Pressable>
        ),
      }}
    >
      <MediaViewer
        type={type}
        currentIndex={currentIndex}
        imageUrls={items}
        restaurantId={restaurantId}
        showIndexIndicator={showIndexIndicator}
        onCurrentIndexUpdate={setCurrentIndex}
        backgroundWhite={backgroundWhite}
      />
    </FvPageWrapper>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', justifyContent: 'space-between' },
  left: { flexDirection: 'row', alignItems: 'center', gap: 12, flexShrink: 1 },
  title: { flexShrink: 1 },
  gallery: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
