import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { Text } from '@fervola/design/text/Text';
import type { TextVariant } from '@fervola/design/text/variants';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

type Props = {
  iconUrl?: string | null;
  calloutText?: string | null;
  textVariant?: TextVariant;
  textColor?: string | null;
  /** The tile shows no offer beside the callout. */
  hasNoOffers?: boolean;
};

const ICON_SIZE = 16;

/** A line about offers, laid out in its parent's row. */
export const OfferCallout = memo(function OfferCallout({
  iconUrl,
  calloutText,
  textVariant,
  textColor,
  hasNoOffers = false,
}: Props) {
  return (
    <>
      {!!iconUrl && (
        <ImageAutoScale source={{ uri: formatCloudinaryUrl(iconUrl, ICON_SIZE) }} width={ICON_SIZE} />
      )}
      {!!calloutText && (
        <Text
          variant={textVariant ?? (hasNoOffers ? 'body_B3_Med' : 'body_B3_Reg')}
          color={textColor || 'text_Med_Emphasis'}
          style={styles.text}
        >
          {calloutText}
        </Text>
      )}
    </>
  );
});

const styles = StyleSheet.create({ text: { flexShrink: 1 } });
