import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { recordAppLoadTime, TREVIK_EVENTS } from '@storefront/shell/performance';
import { type ComponentProps, useEffect } from 'react';
import { View } from 'react-native';
import { HEADER_HEIGHT } from '../constants';
import { useStoreInfo } from '../data/StoreContext';
import { ShopBackground } from './ShopBackground';
import { ShopDetails } from './ShopDetails';

/** The visible part of the cover above the card, with the header over it. */
const COVER_HEIGHT = HEADER_HEIGHT + 92;

/** The store's cover and card; on narrow screens the card lies on the cover. */
export function ShopFront({ setDeliveryInfoOffset }: ComponentProps<typeof ShopDetails>) {
  const { enabled, settings } = useStoreInfo();
  const screen = useScreenSize();
  const isOpen = enabled !== false;
  const cover = { isStoreEnabled: isOpen, imageId: settings.backgroundImageId };
  useEffect(() => recordAppLoadTime(TREVIK_EVENTS.LOAD_TIME.STORE_CARD), []);

  if (screen === ScreenSize.Medium || screen === ScreenSize.Large) {
    return (
      <View>
        <ShopBackground {...cover} />
        <ShopDetails />
      </View>
    );
  }
  return (
    <ShopBackground {...cover}>
      <View
        style={{
          marginTop: isOpen ? COVER_HEIGHT : SpacingValue['space-x-small'],
          marginBottom: SpacingValue['space-medium'],
        }}
      >
        <ShopDetails setDeliveryInfoOffset={setDeliveryInfoOffset} />
      </View>
    </ShopBackground>
  );
}
