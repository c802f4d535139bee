import { ADTag } from '@fervola/components/ADTag';
import { HeartComponent } from '@fervola/components/HeartComponent';
import images, { RatingStar20 } from '@fervola/design/icons';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DEFAULT_WIDTH } from '@fervola/shell/constants';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { pressTile, type RestaurantInfo, type RestaurantTileProps } from '../../logic/restaurantTile';
import { AcceleratedTag } from './AcceleratedTag';
import { RestaurantTileOffers } from './RestaurantTileOffers';
import { TileCarousel } from './TileCarousel';

/** A restaurant with its offers over its pictures; the layout of the older experiment. */
export const RestaurantTileV1 = memo(function RestaurantTileV1(props: RestaurantTileProps) {
  const { info, testID, scale = 1, containerStyle, detailsContainerStyle, sourceScreen } = props;
  const open = () => pressTile(props, false);
  const width = DEFAULT_WIDTH * scale;
  const isOnRestaurantPage = sourceScreen === LOG_SCREEN_NAME.RESTAURANT_DETAIL;
  return (
    <Pressable
      testID={testID}
      accessible={false}
      tabIndex={-1}
      onPress={open}
      style={[styles.tile, { width }, containerStyle]}
    >
      <RestaurantTileMedia {...props} newCardWidth={width} onPress={open} />
      <RestaurantTileInfo info={info} detailsContainerStyle={detailsContainerStyle} />
      <HeartComponent
        isFavorite={info.isFavourite}
        restaurantId={info.id}
        sourceScreen={sourceScreen}
        widget_name={props.analyticsContext}
        indexOfRxInListing={props.indexOfRxInListing ?? undefined}
        collectionId={isOnRestaurantPage ? undefined : props.collectionId}
        customStyle={[styles.heart, isOnRestaurantPage && styles.heartOnPage]}
      />
    </Pressable>
  );
});

type MediaProps = RestaurantTileProps & { newCardWidth: number; onPress: () => void };

function RestaurantTileMedia(props: MediaProps) {
  const { info, mediaArr, offers, newCardWidth: width, imageAspectRatio = 0.8, onPress } = props;
  const media = mediaArr?.filter(item => item !== null) ?? [];
  const height = width * imageAspectRatio;
  return (
    <View style={styles.media}>
      <TileCarousel
        media={media}
        placeholder={images.placeholder}
        info={info}
        width={width}
        height={height}
        dots={{ height: PAGER, bottom: 270, dot: styles.dot, activeDot: styles.activeDot }}
        onPress={onPress}
        isHorizontal={props.isHorizontal}
        viewState={props.viewState}
        sourceScreen={props.sourceScreen}
        collectionHeaderData={props.collectionHeaderData}
        collectionEntrySource={props.collectionEntrySource}
        rxAutoScrollEnabled={props.rxAutoScrollEnabled}
      />
      <AcceleratedTag info={info} />
      {offers && (
        <RestaurantTileOffers
          offers={offers}
          status={info.serviceability?.statusMessage}
          newCardWidth={width}
          customContainerStyle={props.offerContainerStyle}
        />
      )}
      {offers?.yelvoExclusive && (
        <View testID="heart-icon" pointerEvents="none" style={styles.badge}>
          <StaticImage imageSrc={images.yelvo_exclusive} imageStyle={styles.badgePicture} />
        </View>
      )}
      {info.isPromoted && (
        <ADTag
          label={info.tag?.label}
          textStyle={info.tag?.textStyle}
          position={info.tag?.position}
          containerStyle={info.tag?.containerStyle as StyleProp<ViewStyle>}
          customTextStyle={info.tag?.customTextStyle as StyleProp<TextStyle>}
        />
      )}
    </View>
  );
}

type InfoProps = { info: RestaurantInfo; detailsContainerStyle?: StyleProp<ViewStyle> };

function RestaurantTileInfo({ info, detailsContainerStyle }: InfoProps) {
  return (
    <View style={detailsContainerStyle}>
      <View style={styles.row}>
        <Text testID="TT_REST_NAME" variant="header_H5" color={HIGHEST} numberOfLines={2} style={styles.name}>
          {info.name}
        </Text>
        {info.rating && (
          <View style={styles.rating}>
            <RatingStar20 />
            <Text testID="TT_REST_RATING" variant="body_B2_Bold" color={HIGHEST} style={styles.ratingValue}>
              {info.rating.value}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.row}>
        <Text testID="TT_REST_LOCATION" variant="body_B3_Reg" numberOfLines={1} style={styles.locality}>
          {info.locality}
        </Text>
        <Text testID="TT_REST_DISTANCE" variant="body_B3_Reg" style={styles.distance}>
          {info.distance ?? info.locationInfo?.distanceString}
        </Text>
      </View>
      {info.cuisines && (
        <View style={styles.row}>
          <Text
            testID="TT_REST_CUISINES"
            variant="body_B3_Reg"
            color="text_Low_Emphasis"
            style={styles.cuisines}
          >
            {info.cuisines.filter(Boolean).join(', ')}
          </Text>
          <Text testID="TT_REST_CFT" variant="body_B3_Reg">
            {info.costForTwo}
          </Text>
        </View>
      )}
    </View>
  );
}

const PAGER = 316;
const HIGHEST = 'text_Highest_Emphasis';
const { background_Tertiary, lightgrey } = COLORS.custom;

const styles = StyleSheet.create({
  tile: { marginTop: 12, marginHorizontal: 16, marginBottom: 24 },
  media: {
    overflow: 'hidden',
    marginBottom: 16,
    borderRadius: 20,
    // Shows until the picture has loaded.
    backgroundColor: background_Tertiary,
  },
  dot: { width: 7, height: 6, borderRadius: 16, backgroundColor: lightgrey },
  activeDot: { width: 12, height: 6, borderRadius: 16, backgroundColor: COLORS.dark.text_Highest_Emphasis },
  badge: { position: 'absolute', top: 0, left: 0, width: '100%', zIndex: 1 },
  badgePicture: { width: 122, height: 115 },
  heart: { top: 10, right: 6 },
  heartOnPage: { right: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 4, paddingHorizontal: 4 },
  name: { width: '60%' },
  rating: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  ratingValue: { marginLeft: 2 },
  locality: { flex: 1, maxWidth: '75%' },
  distance: { maxWidth: '75%' },
  cuisines: { flexShrink: 1 },
});
