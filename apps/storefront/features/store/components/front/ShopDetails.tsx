import { useFocusEffect } from '@react-navigation/native';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Surface } from '@storefront/design/layout/Surface';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { useTheme } from '@storefront/design/theme/useTheme';
import { AddressListResource } from '@storefront/features/address/data/AddressListResource';
import { useFetchAddressListFromServer } from '@storefront/features/address/data/useFetchAddressListFromServer';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import { invalidate } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStoreInfo } from '../../data/StoreContext';
import { SF_ANALYTICS_EVENT_NAMES } from '../../events';
import { InstagramWidgetLoader } from '../../stories/InstagramWidgetLoader';
import { StoreStories } from '../../stories/StoreStories';
import { CatalogGate } from './CatalogGate';
import { ShopHeader } from './ShopHeader';

type Props = {
  setDeliveryInfoOffset?: (offset: number) => void;
  /** A story to open at once. */
  storyId?: string;
};

/** The store's card under its cover, with the seller's stories. */
export function ShopDetails({ setDeliveryInfoOffset, storyId }: Props) {
  const store = useStoreInfo();
  const { highlights, storeId, slug, enabled } = store;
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
        <WidgetBoundary fallback={<InstagramWidgetLoader />}>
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

/** The shopper may have changed an address on another screen. */
function useFreshAddresses() {
  const store = useStoreInfo();
  const fetchAddresses = useFetchAddressListFromServer(store.storeId);
  useFocusEffect(
    useCallback(() => {
      if (!store.address) return;
      invalidate(AddressListResource({ storeId: store.storeId }));
      fetchAddresses().catch(Logger.recordError);
    }, [store, fetchAddresses]),
  );
}

const styles = StyleSheet.create({
  card: { zIndex: 1 },
  rounded: { borderRadius: 20 },
  stories: { marginBottom: 24 },
  thinRing: { borderWidth: 1 },
});
