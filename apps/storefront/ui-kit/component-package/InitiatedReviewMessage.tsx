import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CdnImage } from '../media/CdnImage';
import type { ChatMessage } from './ChatMessage';
import { useMessageWidth } from './useMessageWidth';

type Props = {
  message: ChatMessage<{ description: string }>;
  /** Only the first picture is shown. */
  imageIds?: readonly string[];
  imageSize?: number;
  onError?: ComponentProps<typeof CdnImage>['onError'];
};

export const CONSTANTS = {
  PRODUCT_IMAGE_FALLBACK: 'static-assets/product_img_fallback',
  MESSAGE_TEST_ID: 'initiated-review-message',
  DEFAULT_IMAGE_SIZE: 44,
};

/** The store's request for a review of an order. */
export const InitiatedReviewMessage = memo(function InitiatedReviewMessage({
  message,
  imageIds,
  imageSize = CONSTANTS.DEFAULT_IMAGE_SIZE,
  onError,
}: Props) {
  const { value } = useTheme();
  const width = useMessageWidth();
  const picture = imageIds?.[0] || CONSTANTS.PRODUCT_IMAGE_FALLBACK;

  return (
    <View style={[styles.row, { width }]}>
      <View style={styles.text}>
        <Text category="b2" weight="regular" color="high" testID={CONSTANTS.MESSAGE_TEST_ID}>
          {message.payload?.description}
        </Text>
      </View>
      <CdnImage
        id={picture}
        fallbackId={CONSTANTS.PRODUCT_IMAGE_FALLBACK}
        width={imageSize}
        height={imageSize}
        showLoader
        onError={onError}
        testID={picture}
        style={[styles.picture, { borderColor: value['color-basic-15'] }]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: SpacingValue['space-medium'],
    minWidth: 120,
    overflow: 'hidden',
  },
  text: { flexShrink: 1 },
  picture: { borderRadius: 8, borderWidth: 1 },
});
