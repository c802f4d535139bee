import { Stack } from '@storefront/design/layout/Stack';
import { Text } from '@storefront/design/text/Text';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CatalogView } from '../../data/CatalogView';
import { useStoreInfo } from '../../data/StoreContext';
import { useHasPhysicalProducts } from '../../data/useGetProducts';
import { DeliveryInfoActions } from '../../delivery/DeliveryInfoActions';
import { PerfMetrics } from './PerfMetrics';
import { ShopActions } from './ShopActions';
import { SocialMetrics } from './SocialMetrics';

type Props = ComponentProps<typeof DeliveryInfoActions>;

const LINE = <Divider color="border_Secondary" />;

/** Who the store is: name, figures, delivery and a word from the seller. */
export function ShopHeader({ setDeliveryInfoOffset }: Props) {
  const store = useStoreInfo();
  const { name, categories, settings, performanceMetrics, socialMetrics } = store;
  // Until the catalogue tells, so that the page doesn't jump when it does.
  const isCatalogueKnown = useCachedData(CatalogView({ storeSlug: store.slug })) !== undefined;
  const hasPhysicalProducts = useHasPhysicalProducts() || !isCatalogueKnown;
  const isEnabled = store.enabled !== false;
  const sells = categories?.join(', ');
  const delivers =
    isEnabled &&
    store.deliveryInfoViewEnabled !== false &&
    store.address &&
    hasPhysicalProducts &&
    (store.interDeliveryConfig || store.intraDeliveryConfig);

  return (
    <View style={[styles.header, isEnabled && styles.open]}>
      <Stack spacing="space-medium" dividerSpacing="space-medium" divider={LINE}>
        <View style={styles.top}>
          <View style={styles.name}>
            <Text category="h2" color="text_High_Emphasis" accessibilityRole="header">
              {name}
            </Text>
            {isEnabled && sells ? (
              <Text category="b2" color="text_Med_Emphasis" numberOfLines={1}>
                {sells}
              </Text>
            ) : null}
          </View>
          <ShopActions isStoreEnabled={isEnabled} />
        </View>
        {settings.showPerformanceMetrics === true && performanceMetrics && (
          <PerfMetrics performanceMetrics={performanceMetrics} />
        )}
        {delivers && <DeliveryInfoActions setDeliveryInfoOffset={setDeliveryInfoOffset} />}
      </Stack>
      {settings.storeBio || socialMetrics?.length ? LINE : null}
      {settings.storeBio ? (
        <Text category="b2" weight="regular" color="color-basic-60">
          {settings.storeBio}
        </Text>
      ) : null}
      {socialMetrics?.length ? <SocialMetrics socialMetrics={socialMetrics} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 16 },
  open: { paddingTop: 12 },
  top: { flexDirection: 'row', gap: 8 },
  name: { flex: 1, gap: 4 },
});
