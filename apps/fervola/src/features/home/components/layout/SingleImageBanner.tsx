import images from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DEFAULT_WIDTH, WINDOW_WIDTH } from '@fervola/shell/constants';
import { getIdFromLink } from '@fervola/shell/deeplinks';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { getWidthHeightStyles, type ServerDimensions } from '@fervola/shell/utilities/getWidthHeightStyles';
import { removeNullValues } from '@fervola/shell/utilities/removeNullValues';
import { useOnMount } from '@platform/useOnMount';
import { useEffect, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import {
  isSponsored,
  type LayoutHeader,
  type LayoutItem,
  type LayoutStyle,
  logAd,
  type OnCollection,
  restaurantContext,
} from '../../logic/layoutCard';
import { InfoLayoutHeader } from './InfoLayoutHeader';

type Props = OnCollection & {
  item?: LayoutItem;
  header?: LayoutHeader | null;
  backendStyles?: ServerDimensions | null;
  containerStyle?: LayoutStyle['imageContainerStyle'];
  sourceScreen?: string;
  verticalPosition?: number;
  isInViewport?: boolean;
  showLoader?: boolean;
  singleImageCustomStyle?: StyleProp<ImageStyle>;
  useContainerStyle?: boolean;
  restaurantId?: string;
};

/** One picture with a link. */
export function SingleImageBanner(props: Props) {
  const { item = {}, header, backendStyles, containerStyle, sourceScreen, verticalPosition } = props;
  const { isInViewport, showLoader = true, singleImageCustomStyle, useContainerStyle, restaurantId } = props;
  const { id, imageId: source, actionCta: link } = item;
  const title = header?.title || undefined;
  const [failedSource, setFailedSource] = useState<string | null>();
  const place = { ...props, adsData: header?.adsData };
  const position = getPosition(verticalPosition);
  const context = { collection_id: id ?? undefined, collection_title: title };

  useOnMount(() => {
    logImpression(EVENTS.IMAGE_BANNER_VIEW, {
      screen: sourceScreen,
      position,
      context: convertJsonToString(context),
    });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: an ad counts each time it comes into sight.
  useEffect(() => {
    if (isInViewport && isSponsored(place)) logAd('view', item, getPosition(0), place);
  }, [isInViewport]);

  function follow() {
    const collectionInfo = {
      sn: AppGlobals.currentScreen,
      w: 'single-banner',
      cid: getIdFromLink(link),
      title,
    };
    if (link) handleNavigation(link, undefined, undefined, false, { collectionInfo });
    logClickEvent(EVENTS.IMAGE_BANNER_CLICK, {
      screen: sourceScreen,
      position,
      context: convertJsonToString({ ...context, deep_link: link || undefined }),
    });
    if (sourceScreen === LOG_SCREEN_NAME.RESTAURANT_DETAIL) {
      const details = restaurantContext(restaurantId, title);
      logClickEvent(EVENTS.EVENTDEAL_CLICK, { screen: sourceScreen, position: 1, context: details });
    } else if (isSponsored(place)) {
      logAd('click', item, getPosition(0), place);
    }
  }

  const box = getWidthHeightStyles({ width: DEFAULT_WIDTH, height: 100 }, backendStyles ?? {});
  const size = { ...box, width: box.width === WINDOW_WIDTH ? DEFAULT_WIDTH : box.width };
  const container = removeNullValues(containerStyle);
  const own = useContainerStyle ? undefined : container;

  return (
    <View style={!!title && container}>
      <InfoLayoutHeader testID="IMAGE_BANNER" header={header} restaurantId={restaurantId} />
      {source && failedSource === source ? (
        <View style={own}>
          <StaticImage
            imageSrc={images.placeholder_corner}
            imageStyle={[size, styles.picture, styles.rounded, singleImageCustomStyle]}
          />
        </View>
      ) : (
        <ImageWithLoader
          key={source}
          imageUrl={source ? formatCloudinaryUrl(source, size.width) : undefined}
          {...size}
          resizeMode="contain"
          showLoader={showLoader}
          shimmerStyle={[styles.shimmer, container]}
          customStyles={[styles.picture, singleImageCustomStyle]}
          containerStyle={own}
          isPaybillCta={link?.split('/')[2] === 'paybilllanding'}
          accessibilityLabel={item.title || title || 'Banner'}
          onPress={follow}
          onError={() => setFailedSource(source)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginHorizontal: 16 },
  rounded: { borderRadius: 16 },
  shimmer: { left: 16 },
});
