import { useTheme } from '@storefront/design/theme/useTheme';
import { STORE_BACKGROUND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { ShopLogo } from '@storefront/ui-kit/widgets/ShopLogo';
import { StyleSheet, View } from 'react-native';

type Props = { brandImage?: string; enabled: boolean };

const SIZE = 48;

/** A store's logo in a list; a placeholder if the store has closed. */
export function StoreWidgetImage({ brandImage, enabled }: Props) {
  const { value } = useTheme();
  return (
    <View style={[styles.tile, { backgroundColor: value['color-basic-5'] }]}>
      <StoreWidgetBackgroundImage backgroundImage={enabled ? brandImage : undefined} />
    </View>
  );
}

export const StoreWidgetBackgroundImage = ({ backgroundImage }: { backgroundImage?: string }) => (
  <ShopLogo
    url={getMediaUrl(backgroundImage || STORE_BACKGROUND_FALLBACK, { width: SIZE, height: SIZE }, true)}
    size={SIZE}
    isImageKitEnabled
  />
);

const styles = StyleSheet.create({ tile: { borderRadius: 16 } });
