import { LinearGradient } from '@platform/LinearGradient';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { findData } from '@storefront/shell/dataCache/dataCache';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImageBackground } from '@storefront/ui-kit/media/CdnImageBackground';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { memo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getStoreBackgroundImageUrl } from '../data/storeImages';
import { COVER_PICTURE_HEIGHT } from '../logic/getCoverHeight';
import { glimpseOf, type StoreGlimpse } from '../logic/glimpseOf';
import { CatalogLoaderMobileView, StoreSpinner } from './CatalogLoader';
import { CoverLogo } from './front/CoverLogo';
import { COVER_SHADE } from './front/coverConstants';

type Props = {
  /** The store's slug. Details that are already cached are drawn at once. */
  slug?: string;
};

/** The outline of a store while its details load. */
export const ShopLoader = memo(function ShopLoader({ slug }: Props) {
  const isLarge = useIsDesktop();
  const [glimpse] = useState(() => slug && findData(answer => glimpseOf(slug, answer)));
  return isLarge ? <StoreSpinner /> : <ShopLoaderMobileView glimpse={glimpse || undefined} />;
});

export function ShopLoaderMobileView({ glimpse }: { glimpse?: StoreGlimpse }) {
  const { value } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.page,
        // For a known store the outline begins at the very top, as its front will.
        { paddingTop: glimpse ? 0 : top, backgroundColor: value['color-background-primary'] },
      ]}
    >
      <View style={styles.coverArea}>
        <Shimmer
          height={glimpse ? COVER_PICTURE_HEIGHT : 342}
          style={glimpse ? styles.knownCover : styles.cover}
        />
        {glimpse && <KnownCover {...glimpse} />}
      </View>
      {glimpse ? <Title {...glimpse} /> : <TitleBars />}
      <View style={styles.content}>
        <View style={[styles.coupon, { borderColor: value['color-basic-15'] }]}>
          <Shimmer width={48} height={48} style={styles.circle} />
          <View style={styles.lines}>
            <Shimmer width={72} height={16} style={styles.line} />
            <Shimmer width={132} height={16} style={styles.line} />
          </View>
        </View>
        <Divider />
        <CatalogLoaderMobileView />
      </View>
    </View>
  );
}

function KnownCover({ cover, logo }: StoreGlimpse) {
  const { width } = useWindowDimensions();
  const size = { width, height: COVER_PICTURE_HEIGHT };
  return (
    <>
      {cover && (
        <CdnImageBackground
          {...size}
          id={getStoreBackgroundImageUrl(cover, { ...size, qualityAuto: 'eco' }, true)}
          style={[styles.knownCover, styles.picture, size]}
        >
          <LinearGradient colors={COVER_SHADE} style={StyleSheet.absoluteFill} />
        </CdnImageBackground>
      )}
      <CoverLogo logo={logo} />
    </>
  );
}

const Title = ({ name, categories }: StoreGlimpse) => (
  <View style={styles.title}>
    <Text category="h2" color="text_High_Emphasis">
      {name}
    </Text>
    {categories?.length ? (
      <Text category="b2" color="text_Med_Emphasis" numberOfLines={1}>
        {categories.join(', ')}
      </Text>
    ) : null}
  </View>
);

const TitleBars = () => (
  <View style={styles.bars}>
    <Shimmer width="50%" height={16} style={styles.line} />
    <Shimmer width="70%" height={16} style={styles.line} />
    <Shimmer width="30%" height={16} style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  coverArea: { width: '100%' },
  cover: { borderRadius: 20 },
  knownCover: { borderBottomLeftRadius: 24, borderBottomRightRadius: 24 },
  picture: { position: 'absolute', overflow: 'hidden' },
  title: { gap: 4, width: '75%', paddingHorizontal: 16, paddingTop: 20 },
  bars: { gap: 12, paddingHorizontal: 16, paddingTop: 20 },
  line: { borderRadius: 4 },
  content: { gap: 24, padding: 16, paddingTop: 24 },
  coupon: { flexDirection: 'row', gap: 12, padding: 16, borderWidth: 1, borderRadius: 20 },
  circle: { borderRadius: 24 },
  lines: { justifyContent: 'space-between' },
});
