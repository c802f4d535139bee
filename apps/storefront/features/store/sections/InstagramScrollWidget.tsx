import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { getNumberInShorthandFormat } from '@storefront/ui-kit/format/numbers';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { CatalogView } from '../data/CatalogView';
import { useStoreInfo } from '../data/StoreContext';
import { useStoreInstagram } from '../data/useStoreInstagram';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';
import { InstagramWidgetLoader } from '../stories/InstagramWidgetLoader';
import { TEST_IDS_SF } from '../testIds';
import { SectionHeading } from './SectionHeading';

const { INSTAGRAM_WIDGET, INSTAGRAM_WIDGET_MORE_PHOTOS } = SF_ANALYTICS_EVENT_NAMES;
const SHOWN = 5;
const SIDE = 80;

/** The seller's latest Instagram photos, with a link to all of them. */
export const InstagramScrollWidget = memo(function InstagramScrollWidget() {
  // Given to the error boundary of the photos, so that they are loaded again together with the catalogue.
  const catalogue = useCachedData(CatalogView({ storeSlug: useStoreInfo().slug }));
  return (
    <WidgetBoundary fallback={<InstagramWidgetLoader />} record={catalogue}>
      <InstagramScrollWidgetComponent />
    </WidgetBoundary>
  );
});

function InstagramScrollWidgetComponent() {
  const { value } = useTheme();
  // A closed store's About page has no photos.
  const isOpen = useStoreInfo().enabled !== false;
  const navigation = useNavigation<StorefrontNavigation>();
  const isLarge = useIsDesktop();
  const { instagramData } = useStoreInstagram();
  const photos = (instagramData?.media.data ?? []).filter(
    ({ media_url, thumbnail_url }) => media_url || thumbnail_url,
  );
  if (!instagramData || !photos.length || isLarge) return null;

  const { userName, followersCount = 0 } = instagramData.user;
  const hasMore = isOpen && photos.length > SHOWN;
  const openPhotos = (index: number) => {
    Analytics.clickEvent({ category: INSTAGRAM_WIDGET, value: index });
    if (hasMore) Analytics.clickEvent({ category: INSTAGRAM_WIDGET_MORE_PHOTOS });
    navigation.navigate('Home', { screen: 'About', params: { defaultTab: 'photos' } });
  };

  return (
    <View style={[styles.section, { backgroundColor: value['color-basic-0'] }]}>
      <SectionHeading title="checkout my latest content" />
      <InView
        onChange={isInView => isInView && Analytics.impressionEvent({ category: INSTAGRAM_WIDGET })}
        testID={TEST_IDS_SF.INSTAGRAM_WIDGET}
        style={[styles.card, { borderColor: value['color-basic-15'] }]}
      >
        <Pressable
          accessibilityRole={hasMore ? 'button' : undefined}
          disabled={!hasMore}
          onPress={() => openPhotos(0)}
          style={({ pressed }) => [styles.header, pressed && styles.pressed]}
        >
          <SvgIcon icon="InstagramOutline" width={32} height={32} color="color-primary" />
          <View style={styles.account}>
            <Text category="b1" weight="medium" numberOfLines={1}>
              {userName}
            </Text>
            <Text category="b3" color="color-basic-60">
              {`${getNumberInShorthandFormat(followersCount)} ${followersCount === 1 ? 'follower' : 'followers'}`}
            </Text>
          </View>
          {hasMore && (
            <Text category="btn5" weight="bold" color="color-primary">
              More photos
            </Text>
          )}
        </Pressable>
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.photos}
        >
          {photos.slice(0, SHOWN).map(({ id, media_url, thumbnail_url }, index) => (
            <Pressable
              key={id}
              accessibilityRole={isOpen ? 'button' : 'image'}
              disabled={!isOpen}
              accessibilityLabel={`Photo ${index + 1}`}
              onPress={() => openPhotos(index)}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <CdnImage
                id={thumbnail_url || media_url}
                width={SIDE}
                height={SIDE}
                isImageKitEnabled
                style={[styles.photo, { backgroundColor: value['color-basic-5'] }]}
              />
            </Pressable>
          ))}
        </ScrollView>
      </InView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, padding: 16 },
  card: { gap: 16, paddingVertical: 16, borderWidth: 1, borderRadius: 20, backgroundColor: '#fff' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  account: { flex: 1 },
  photos: { gap: 8, paddingHorizontal: 16 },
  photo: { borderRadius: 8 },
  pressed: { opacity: 0.6 },
});
