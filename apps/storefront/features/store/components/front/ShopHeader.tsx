import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Stack } from '@storefront/design/layout/Stack';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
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
const UPRIGHT_LINE = <Divider color="border_Secondary" horizontal={false} style={{ height: 'auto' }} />;

/** The store's name, figures, delivery and the seller's message. */
export function ShopHeader({ setDeliveryInfoOffset }: Props) {
  const store = useStoreInfo();
  const { name, categories, settings, performanceMetrics, socialMetrics } = store;
  // True until the catalogue has loaded, so that the page doesn't jump then.
  const isCatalogueKnown = useCachedData(CatalogView({ storeSlug: store.slug })) !== undefined;
  const hasPhysicalProducts = useHasPhysicalProducts() || !isCatalogueKnown;
  const isEnabled = store.enabled !== false;
  const size = useScreenSize();
  const isWide = size === ScreenSize.Medium || size === ScreenSize.Large;
  const sells = categories?.join(', ');
  const delivers =
    isEnabled &&
    store.deliveryInfoViewEnabled !== false &&
    store.address &&
    hasPhysicalProducts &&
    (store.interDeliveryConfig || store.intraDeliveryConfig);

  return (
    <View style={[styles.header, isEnabled && styles.open, isWide && styles.wide]}>
      <Stack
        spacing="space-medium"
        dividerSpacing="space-medium"
        divider={LINE}
        style={isWide && styles.half}
      >
        <View style={styles.top}>
          <View style={styles.name}>
            <Text
              category="h2"
              weight={isWide ? 'bold' : undefined}
              color="text_High_Emphasis"
              accessibilityRole="header"
            >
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
      {settings.storeBio || socialMetrics?.length ? (
        <>
          {isWide ? UPRIGHT_LINE : LINE}
          <View style={[styles.words, isWide && styles.half]}>
            {settings.storeBio ? (
              <Text category="b2" weight="regular" color="color-basic-60">
                {settings.storeBio}
              </Text>
            ) : null}
            {socialMetrics?.length ? <SocialMetrics socialMetrics={socialMetrics} /> : null}
          </View>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 16 },
  open: { paddingTop: 12 },
  wide: { flexDirection: 'row', gap: 24 },
  half: { flex: 1 },
  words: { gap: 16 },
  top: { flexDirection: 'row', gap: 8 },
  name: { flex: 1, gap: 4 },
});
