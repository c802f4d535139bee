import { LinearGradient } from '@platform/LinearGradient';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { useTheme } from '@storefront/design/theme/useTheme';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { CdnImageBackground } from '@storefront/ui-kit/media/CdnImageBackground';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStoreInfo } from '../../data/StoreContext';
import { getStoreBackgroundImageUrl } from '../../data/storeImages';
import { getCoverHeight } from '../../logic/getCoverHeight';
import { TEST_IDS_SF } from '../../testIds';
import { useBrandTint } from '../useBrandTint';
import { CoverLogo } from './CoverLogo';
import {
  COVER_SHADE,
  STORE_DELETED_BG_IMAGE,
  STORE_DELETED_BG_IMAGE_HEIGHT,
  STORE_DELETED_BG_IMAGE_WIDTH,
} from './coverConstants';
import { PoweredByDoriv } from './PoweredByDoriv';

type Props = { isStoreEnabled: boolean; imageId?: string; poweredDorivPressHandler?: () => void };

/** A store's cover: its picture, or its colour, with its logo. */
export const ShopBackground = memo(function ShopBackground({
  isStoreEnabled,
  imageId,
  poweredDorivPressHandler,
}: Props) {
  const { value } = useTheme();
  const { settings } = useStoreInfo();
  const tint = useBrandTint();
  const window = useWindowDimensions();
  const screen = useScreenSize();
  const isSmall = screen === ScreenSize.Small || screen === ScreenSize.Normal;
  const isLarge = screen === ScreenSize.Large;
  const height = getCoverHeight({ ...settings, backgroundImageId: imageId });

  if (!isStoreEnabled) {
    return (
      <View
        style={[
          styles.closed,
          { height, backgroundColor: value['color-basic-30'] },
          isSmall && styles.closedSmall,
          isLarge && styles.closedLarge,
        ]}
      >
        <CdnImage
          id={STORE_DELETED_BG_IMAGE}
          width={STORE_DELETED_BG_IMAGE_WIDTH}
          height={STORE_DELETED_BG_IMAGE_HEIGHT}
        />
      </View>
    );
  }

  const content = (
    <>
      <CoverLogo logo={settings.brandImageId} />
      <PoweredByDoriv poweredDorivPressHandler={poweredDorivPressHandler} />
    </>
  );
  const tints = [tint(100, 73), tint(43, 39)] as const;
  if (!imageId) {
    return (
      <LinearGradient colors={tints} style={[styles.cover, { height }]}>
        {content}
      </LinearGradient>
    );
  }

  const size = { width: isSmall ? window.width : undefined, height };
  return (
    <CdnImageBackground
      {...size}
      id={getStoreBackgroundImageUrl(imageId, { ...size, qualityAuto: 'eco' }, true)}
      // The colour until the picture has loaded.
      style={[styles.cover, { height, backgroundColor: tints[1] }, isLarge && styles.coverLarge]}
      testID={TEST_IDS_SF.COVER_IMAGE}
    >
      <LinearGradient colors={COVER_SHADE} style={StyleSheet.absoluteFill} />
      {content}
    </CdnImageBackground>
  );
});

const styles = StyleSheet.create({
  cover: {
    overflow: 'hidden',
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
  },
  coverLarge: { borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  closed: { alignItems: 'center', justifyContent: 'center', marginBottom: 16 },
  closedSmall: { borderBottomLeftRadius: 32, borderBottomRightRadius: 32 },
  closedLarge: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
