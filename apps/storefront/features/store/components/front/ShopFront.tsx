import { recordAppLoadTime, TREVIK_EVENTS } from '@storefront/shell/performance';
import { memo, useEffect } from 'react';
import { View } from 'react-native';
import { useStoreInfo } from '../../data/StoreContext';
import { ShopBackground } from './ShopBackground';
import { ShopDetails } from './ShopDetails';

type Props = {
  setDeliveryInfoOffset?: (offset: number) => void;
  storyId?: string;
  poweredDorivPressHandler?: () => void;
};

/** The top of a store's page: its cover and its card. */
export const ShopFront = memo(function ShopFront({ poweredDorivPressHandler, ...details }: Props) {
  const { enabled, settings } = useStoreInfo();
  useEffect(() => recordAppLoadTime(TREVIK_EVENTS.LOAD_TIME.STORE_CARD), []);

  return (
    <View>
      <ShopBackground
        isStoreEnabled={enabled !== false}
        imageId={settings.backgroundImageId}
        poweredDorivPressHandler={poweredDorivPressHandler}
      />
      <ShopDetails {...details} />
    </View>
  );
});
