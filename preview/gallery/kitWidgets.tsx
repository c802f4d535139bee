import { LottieView } from '@platform/LottieView';
import { Text } from '@storefront/design/text/Text';
import { AppConfig } from '@storefront/shell/AppConfig';
import { useState } from 'react';
import type { GalleryEntry } from './GalleryEntry';

export { StorefrontFrame as Frame } from './StorefrontFrame';

function Animations() {
  const [ends, setEnds] = useState(0);
  return (
    <>
      <LottieView
        source={`${AppConfig.IMAGEKIT_MEDIA_BASE_URL}/static-assets/order-placed.json`}
        autoPlay
        loop={false}
        onAnimationFinish={() => setEnds(ends + 1)}
        style={{ width: 160, height: 160 }}
      />
      <Text>{`Ended ${ends} times`}</Text>
    </>
  );
}

export const ENTRIES: GalleryEntry[] = [{ id: 'lottie', title: 'LottieView', Component: Animations }];
