import { useTheme } from '@storefront/design/theme/useTheme';
import { memo, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { CdnImage } from '../media/CdnImage';
import { ImageGallery } from '../media/gallery/ImageGallery';
import { getImageKitImageUrl, IK_PROPS } from '../media/mediaServices';
import { ReadMoreText } from '../widgets/ReadMoreText';
import { StarRating } from '../widgets/StarRating';
import { useMessageWidth } from './useMessageWidth';

type Props = {
  rating: number;
  text?: string;
  imageId?: string;
  imageHeight?: number;
  style?: StyleProp<ViewStyle>;
  handleReadMoreClick?: (expanded: boolean) => void;
  onImageFullScreenView?: () => void;
};

export const CONSTANTS = { MESSAGE_TEST_ID: 'submitted-review-message' };
export const DEFAULT_VALUES = {
  MAX_WINDOW_SIZE_FOR_GALLERY_VIEW: 768,
  IMAGE_HEIGHT: 160,
  MAX_TEXT_LENGTH_COUNT: 140,
  STAR_ICON_SIZE: 16,
};

/** How far the picture reaches into the bubble's padding. */
const OVERLAP = 6;
const TOGGLE = { category: 'b2', weight: 'bold', color: 'color-primary' } as const;

/** The shopper's review of an order. */
export const SubmittedReviewMessage = memo(function SubmittedReviewMessage({
  rating,
  text,
  imageId,
  imageHeight = DEFAULT_VALUES.IMAGE_HEIGHT,
  style,
  handleReadMoreClick,
  onImageFullScreenView,
}: Props) {
  const { value } = useTheme();
  const window = useWindowDimensions();
  const width = useMessageWidth();
  const [hasFailed, setHasFailed] = useState(false);
  const [isOpen, setIsOpen] = useState(false);

  const picture = getImageDetailForSubmittedReviewMsg({ rating, imageId, text });
  const opens = Boolean(imageId) && window.width <= DEFAULT_VALUES.MAX_WINDOW_SIZE_FOR_GALLERY_VIEW;
  const open = () => {
    setIsOpen(true);
    onImageFullScreenView?.();
  };

  return (
    <View style={[{ width }, style]}>
      {picture !== '' && (
        <Pressable
          accessibilityRole={opens ? 'button' : 'image'}
          accessibilityLabel={imageId ? 'Photo of the review' : `${rating} stars`}
          disabled={!opens}
          onPress={open}
        >
          <CdnImage
            id={picture}
            width={width + 2 * OVERLAP}
            height={imageHeight + OVERLAP}
            resizeMode={imageId ? 'cover' : 'contain'}
            showLoader
            onError={() => setHasFailed(true)}
            testID={picture}
            style={[styles.picture, { backgroundColor: value['color-basic-0'] }]}
          />
        </Pressable>
      )}
      {isOpen && opens && !hasFailed && (
        <ImageGallery visible images={picture} onClose={() => setIsOpen(false)} />
      )}
      <StarRating
        ratingCount={rating}
        iconSize={DEFAULT_VALUES.STAR_ICON_SIZE}
        showFilled
        isDisabled
        starColor="color-basic-30"
        unselectedStarIcon="StarFilled"
        style={styles.stars}
      />
      {text && (
        <View testID={CONSTANTS.MESSAGE_TEST_ID}>
          <ReadMoreText
            text={text}
            maxLengthCount={DEFAULT_VALUES.MAX_TEXT_LENGTH_COUNT}
            textProps={{ category: 'b2', weight: 'regular' }}
            expandedTextProps={TOGGLE}
            collapsedTextProps={TOGGLE}
            handleToggle={handleReadMoreClick}
          />
        </View>
      )}
    </View>
  );
});

type Review = { rating: number; imageId?: string; text?: string };

/** The review's photo; without a photo and a text, a picture of its stars. */
function getImageDetailForSubmittedReviewMsg({ rating, imageId, text }: Review) {
  if (imageId) {
    return getImageKitImageUrl({
      id: imageId,
      cloudName: IK_PROPS.IMAGEKIT_CLOUDNAME,
      transformations: { format: 'auto' },
    });
  }
  return text ? '' : `static-assets/${rating}-star-rating`;
}

const styles = StyleSheet.create({
  picture: { marginTop: -OVERLAP, marginHorizontal: -OVERLAP, marginBottom: 12, borderRadius: 16 },
  // Cancels the margin of the first star, so that the row aligns with the text.
  stars: { justifyContent: 'flex-start', marginLeft: -6, marginBottom: 12 },
});
