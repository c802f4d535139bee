import { LinearGradient } from '@platform/LinearGradient';
import { useHeaderHeight } from '@react-navigation/elements';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { CdnImageBackground } from '@storefront/ui-kit/media/CdnImageBackground';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  STORE_DELETED_BG_IMAGE,
  STORE_DELETED_BG_IMAGE_HEIGHT,
  STORE_DELETED_BG_IMAGE_WIDTH,
} from '../components/front/coverConstants';
import { getStoreBackgroundImageUrl } from '../data/storeImages';

type Props = {
  isStoreEnabled: boolean;
  imageId?: string;
  /** Drawn over the cover. */
  children?: ReactNode;
};

const NO_BACKGROUND = 'doriv/no_brand_background_fallback';
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.3)'] as const;

/** A store's cover; on a narrow screen it is as high as the content on it. */
export function ShopBackground({ isStoreEnabled, imageId, children }: Props) {
  const { value } = useTheme();
  const window = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const headerHeight = useHeaderHeight();
  const screen = useScreenSize();
  const isLarge = screen === ScreenSize.Large;
  const isSmall = !isLarge && screen !== ScreenSize.Medium;
  const height = isLarge ? 160 : isSmall ? undefined : 200;

  if (!isStoreEnabled) {
    return (
      <View
        style={[
          styles.closed,
          { height, backgroundColor: value['color-basic-30'] },
          isSmall ? styles.closedSmall : styles.centred,
          isLarge && styles.large,
        ]}
      >
        <CdnImage
          id={STORE_DELETED_BG_IMAGE}
          width={STORE_DELETED_BG_IMAGE_WIDTH}
          height={STORE_DELETED_BG_IMAGE_HEIGHT}
          style={isSmall && { marginTop: (top + headerHeight) / 2 }}
        />
        {children}
      </View>
    );
  }

  const width = isSmall ? window.width : undefined;
  return (
    <CdnImageBackground
      id={
        imageId
          ? getStoreBackgroundImageUrl(imageId, { width, height, qualityAuto: 'eco' }, true)
          : NO_BACKGROUND
      }
      width={width}
      height={height}
      // The colour until the picture has loaded.
      style={[
        { backgroundColor: value[imageId ? 'color-secondary-25' : 'color-primary'] },
        isLarge && styles.large,
      ]}
    >
      <LinearGradient colors={SHADE} style={styles.content}>
        {children}
      </LinearGradient>
    </CdnImageBackground>
  );
}

const styles = StyleSheet.create({
  closed: { alignItems: 'center' },
  closedSmall: { borderBottomLeftRadius: 32, borderBottomRightRadius: 32 },
  centred: { justifyContent: 'center' },
  large: { borderTopLeftRadius: 16, borderTopRightRadius: 16, overflow: 'hidden' },
  content: { flexGrow: 1, paddingHorizontal: SpacingValue['space-medium'] },
});
