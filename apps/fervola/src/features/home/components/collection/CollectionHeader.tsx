import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { IconButton } from '@fervola/components/IconButton';
import { IconType } from '@fervola/design/Icon';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { getWidthHeightStyles } from '@fervola/shell/utilities/getWidthHeightStyles';
import { ImageBackground } from '@platform/ImageBackground';
import { Picture } from '@platform/Picture';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CachedHeaderData } from '../../logic/collectionRow';
import type { CollectionInfo } from '../../logic/layoutCard';
import { CollectionCarouselStrip, type SiblingPress } from './CollectionCarouselStrip';
import { useComponentSize } from './useComponentSize';

type Props = {
  title?: string | null;
  /** A path on the media host. */
  imageUrl?: string | null;
  onBackButtonPress: () => void;
  isShowTitleImage?: boolean | null;
  cachedHeaderData: CachedHeaderData;
  handleNewCollectionClick: SiblingPress;
  collectionId: string;
  collectionEntrySource?: CollectionInfo | null;
};

const TITLE_IMAGE = 60;

/** The collection's title over its picture, and the related collections. */
export const CollectionHeader = memo(function CollectionHeader({
  title,
  imageUrl,
  onBackButtonPress,
  isShowTitleImage,
  cachedHeaderData,
  handleNewCollectionClick,
  collectionId,
  collectionEntrySource,
}: Props) {
  const { headerData, carouselData, collectionDetailHeader: heading, backendStyle } = cachedHeaderData;
  const [titleSize, measureTitle] = useComponentSize();
  const [rowSize, measureRow] = useComponentSize();
  const titleText = title || heading?.title;
  const logoSize = getWidthHeightStyles({ width: 60, height: 21 }, heading?.headerImageStyle ?? {});
  const background =
    heading?.title && heading.imageId ? formatCloudinaryUrl(imageUrl, 0, 0, false, true) : '';

  return (
    <Backdrop uri={background}>
      <FvStatusBar backgroundColor="transparent" />
      <View onLayout={measureRow} style={styles.row}>
        <IconButton
          testID="collectionLeftAppBarHandlePress"
          type={IconType.arrowBack}
          size={20}
          accessibilityLabel="Back"
          handlePress={onBackButtonPress}
        />
        {!!heading?.imageId && (
          <Picture
            source={{ uri: formatCloudinaryUrl(heading.imageId, logoSize.width || 60) }}
            resizeMode="contain"
            style={logoSize}
          />
        )}
        {!!titleText && (
          <Text
            testID="collectionLeftAppBarTitle"
            variant="header_H2"
            accessibilityRole="header"
            numberOfLines={2}
            onLayout={measureTitle}
            style={styles.title}
          >
            {titleText}
          </Text>
        )}
        {isShowTitleImage && !!imageUrl && (
          <View
            testID="CollectionLeftAppBarImageUrl"
            pointerEvents="none"
            style={[styles.titleImage, { left: titleSize.width - 25, top: -0.6 * rowSize.height }]}
          >
            <ImageWithLoader
              imageUrl={formatCloudinaryUrl(imageUrl, TITLE_IMAGE)}
              width={TITLE_IMAGE}
              height={TITLE_IMAGE}
            />
          </View>
        )}
      </View>
      {carouselData && (
        <CollectionCarouselStrip
          collection={carouselData}
          handleItemsClick={handleNewCollectionClick}
          backendStyle={backendStyle}
          currentCollectionId={collectionId}
          headerTitle={headerData?.title}
          collectionEntrySource={collectionEntrySource}
          hasBackgroundColor={!background}
        />
      )}
    </Backdrop>
  );
});

const Backdrop = ({ uri, children }: { uri: string; children: ReactNode }) =>
  uri ? (
    <ImageBackground
      testID="collectionLeftAppBarSection"
      source={{ uri }}
      resizeMode="stretch"
      style={styles.backdrop}
    >
      {children}
    </ImageBackground>
  ) : (
    <View testID="collectionLeftAppBarSection">{children}</View>
  );

const styles = StyleSheet.create({
  backdrop: { width: WINDOW_WIDTH, backgroundColor: COLORS.light.background_Primary },
  // Keeps the title clear of the search button at the right.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    paddingLeft: 16,
    paddingRight: 56,
  },
  title: { flexShrink: 1 },
  titleImage: { position: 'absolute' },
});
