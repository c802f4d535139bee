import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Surface } from '@storefront/design/layout/Surface';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CatalogView } from '../../data/CatalogView';
import { useStoreInfo } from '../../data/StoreContext';
import { SF_ANALYTICS_EVENT_NAMES } from '../../events';
import { InstagramWidgetLoader } from '../../stories/InstagramWidgetLoader';
import { StoreStories } from '../../stories/StoreStories';
import { useFreshAddresses } from '../../useFreshAddresses';
import { CatalogGate } from './CatalogGate';
import { ShopHeader } from './ShopHeader';

type Props = {
  setDeliveryInfoOffset?: (offset: number) => void;
  /** The story that opens at once. */
  storyId?: string;
};

/** The store's card below its cover, with the seller's stories. */
export function ShopDetails({ setDeliveryInfoOffset, storyId }: Props) {
  const store = useStoreInfo();
  const { highlights, storeId, slug, enabled } = store;
  // Given to the error boundary of the stories, so that they are loaded again together with the catalogue.
  const catalogue = useCachedData(CatalogView({ storeSlug: slug }));
  const screen = useScreenSize();
  const isLarge = screen === ScreenSize.Large;
  const isWide = isLarge || screen === ScreenSize.Medium;
  const inset = isWide ? 24 : 16;
  const storiesProps = useStoriesLook();
  useFreshAddresses();

  useEffect(() => Analytics.impressionEvent({ category: SF_ANALYTICS_EVENT_NAMES.DETAILS_CARD }), []);

  return (
    <View>
      <Surface
        elevation={0}
        style={[styles.card, { paddingHorizontal: inset, paddingBottom: inset }, !isWide && styles.rounded]}
      >
        <View style={enabled !== false && { marginTop: isLarge ? 16 : 8 }}>
          <ShopHeader setDeliveryInfoOffset={setDeliveryInfoOffset} />
        </View>
      </Surface>
      {highlights.length > 0 && !isLarge && (
        <WidgetBoundary fallback={<InstagramWidgetLoader />} record={catalogue}>
          <CatalogGate storeSlug={slug}>
            <View style={styles.stories}>
              <StoreStories
                highlights={highlights}
                storeId={storeId}
                slug={slug}
                storyId={storyId}
                storiesProps={storiesProps}
              />
            </View>
          </CatalogGate>
        </WidgetBoundary>
      )}
    </View>
  );
}

function useStoriesLook() {
  const { value } = useTheme();
  const isNew = useGetConfigInfo()?.isNewServicesEnabled;
  return isNew
    ? {
        avatarSize: 60,
        unPressedBorderColor: value['color-basic-30'],
        avatarWrapperStyle: styles.thinRing,
      }
    : undefined;
}

const styles = StyleSheet.create({
  card: { zIndex: 1 },
  rounded: { borderRadius: 20 },
  stories: { marginBottom: 24 },
  thinRing: { borderWidth: 1 },
});
