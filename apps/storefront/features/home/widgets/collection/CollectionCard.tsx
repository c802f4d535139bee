import { useTheme } from '@storefront/design/theme/useTheme';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StoreWidgetBrandImage } from '../StoreWidgetBrandImage';

export type CollectionCardRecord = { id?: string; backgroundImage?: string; brandImage?: string };

type Props = { cardInfo: CollectionCardRecord; cardWidth: number; style?: StyleProp<ViewStyle> };

export const CollectionCard = memo(function CollectionCard({ cardInfo, cardWidth, style }: Props) {
  const { value } = useTheme();
  const size = { width: cardWidth, height: cardWidth };
  return (
    <View
      renderToHardwareTextureAndroid
      style={[styles.card, size, { backgroundColor: value['color-basic-5'] }, style]}
    >
      <CdnImage id={getMediaUrl(cardInfo.backgroundImage, size, true)} {...size} />
      {cardInfo.brandImage ? <StoreWidgetBrandImage brandImage={cardInfo.brandImage} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({ card: { marginTop: 16, borderRadius: 16, overflow: 'hidden' } });
