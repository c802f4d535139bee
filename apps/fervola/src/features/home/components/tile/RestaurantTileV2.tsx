import { useReactiveVar } from '@apollo/client/react';
import { ADTag } from '@fervola/components/ADTag';
import { HeartComponent } from '@fervola/components/HeartComponent';
import images, { RatingStar20, Ribbon } from '@fervola/design/icons';
import { LinearGradient } from '@fervola/design/LinearGradient';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DEFAULT_WIDTH, FONT_CONSTANTS } from '@fervola/shell/constants';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { pressTile, type RestaurantTileProps } from '../../logic/restaurantTile';
import { AcceleratedTag } from './AcceleratedTag';
import { RestaurantTileV2Info } from './RestaurantTileV2Info';
import { TileCarousel } from './TileCarousel';

/** A restaurant: its pictures with name and rating, then its details and offers. */
export const RestaurantTileV2 = memo(function RestaurantTileV2(props: RestaurantTileProps) {
  const { info, testID, containerStyle, sourceScreen, analyticsContext, indexOfRxInListing } = props;
  const open = () => pressTile(props, true);
  const isOnRestaurantPage = sourceScreen === LOG_SCREEN_NAME.RESTAURANT_DETAIL;
  const width = DEFAULT_WIDTH * (props.scale ?? 1);
  return (
    <View testID={testID} style={[styles.tile, { width }, containerStyle]}>
      <TileV2Media {...props} onPress={open} />
      <HeartComponent
        isFavorite={info.isFavourite}
        restaurantId={info.id}
        sourceScreen={sourceScreen}
        widget_name={analyticsContext}
        indexOfRxInListing={indexOfRxInListing ?? undefined}
        collectionId={isOnRestaurantPage ? undefined : props.collectionId}
        customStyle={[styles.heart, isOnRestaurantPage && styles.heartOnPage]}
      />
      <RestaurantTileV2Info restaurantInfo={info} onPress={open} />
    </View>
  );
});

function TileV2Media(props: RestaurantTileProps & { onPress: () => void }) {
  const { info, mediaArr, scale = 1, imageAspectRatio = 0.8, onPress } = props;
  const { dlsColorMapping: colours, isFavouriteEnabled } = useReactiveVar(proxyConfigVariable) ?? {};
  const media = mediaArr?.filter(item => item !== null) ?? [];
  const width = DEFAULT_WIDTH * scale;
  const height = width / imageAspectRatio;
  const inverse = colours?.text_color_highest_emphasis_inverse;
  const ribbon = info.ribbon?.[0];
  const ribbonColours = ribbon?.style?.gradientStyle?.colours?.filter(colour => colour !== null);

  return (
    <View style={[styles.media, { width }]}>
      <TileCarousel
        media={media}
        placeholder={images.placeholder_v2}
        info={info}
        width={width}
        height={height}
        dots={{ height, bottom: 0.78 * height, dot: styles.dot, activeDot: styles.activeDot }}
        onPress={onPress}
        isHorizontal={props.isHorizontal}
        viewState={props.viewState}
        sourceScreen={props.sourceScreen}
        collectionHeaderData={props.collectionHeaderData}
        collectionEntrySource={props.collectionEntrySource}
        rxAutoScrollEnabled={props.rxAutoScrollEnabled}
      />
      <AcceleratedTag info={info} />
      {ribbon && (
        <Ribbon
          width={scaleSize(90)}
          text={ribbon.text ?? ''}
          gradientColors={ribbonColours?.length ? ribbonColours : GRADIENT_COLORS.ribbon}
          textColor={colours?.[ribbon.textColour ?? ''] ?? ''}
          style={styles.ribbon}
        />
      )}
      <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.bandPlace}>
        <LinearGradient colors={GRADIENT_COLORS.image_overlay} style={styles.band}>
          <Text
            variant="V2.heading2.neutral.black"
            color={inverse ?? 'text_inverse_Highest_Emphasis'}
            numberOfLines={1}
            style={[styles.name, { width: 0.75 * width }]}
          >
            {info.name}
          </Text>
          <View style={styles.rating}>
            <RatingStar20 />
            <Text variant="V2.body2.condensed.bold" color={inverse ?? white} style={styles.ratingValue}>
              {info.rating?.value}
            </Text>
          </View>
        </LinearGradient>
      </Pressable>
      {info.isPromoted && (
        <ADTag
          label={info.tag?.label}
          textStyle={info.tag?.textStyle}
          containerStyle={info.tag?.containerStyle as StyleProp<ViewStyle>}
          customTextStyle={info.tag?.customTextStyle as StyleProp<TextStyle>}
          isPercent={false}
          position={{ x: 15, y: isFavouriteEnabled ? 45 : 16 }}
        />
      )}
    </View>
  );
}

const { background_Tertiary, lightgrey, white } = COLORS.custom;
const dot = { width: 6, height: 6, borderRadius: 3 };

const styles = StyleSheet.create({
  tile: { marginHorizontal: 16, marginVertical: 12, borderRadius: 16 },
  media: {
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    // Shows until the picture has loaded.
    backgroundColor: background_Tertiary,
  },
  dot: { ...dot, backgroundColor: lightgrey },
  activeDot: { ...dot, backgroundColor: COLORS.dark.text_Highest_Emphasis },
  heart: { top: 10, right: 6 },
  heartOnPage: { right: 12 },
  ribbon: { position: 'absolute', top: 15, left: -1 },
  bandPlace: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  band: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    padding: 12,
  },
  name: { fontWeight: '900', fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BOLD },
  rating: { flexDirection: 'row', alignItems: 'center', paddingBottom: 2 },
  ratingValue: { marginLeft: 2, fontWeight: '700' },
});
