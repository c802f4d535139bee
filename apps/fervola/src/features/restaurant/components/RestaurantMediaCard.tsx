import { ChervonRight } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { StorySlider } from '@fervola/design/media/StorySlider';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { navigateToScreen } from '@fervola/shell/navigation';
import {
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { type PageWidgetOf, type RestaurantPage, restaurantContext } from '../logic/restaurantPage';

type Props = {
  data: PageWidgetOf<'MediaCard'>;
  gallery360view?: RestaurantPage['durezoz'];
  restaurantId?: string;
  isPaused: boolean;
};

const { RESTAURANT_DETAIL } = LOG_SCREEN_NAME;

/** The restaurant's pictures, one after another; a tap in the middle opens them in full. */
export function RestaurantMediaCard({ data, gallery360view: tour, restaurantId, isPaused }: Props) {
  const { cta } = data;
  const files = data.files?.filter(file => file !== null);

  const details = { screen: RESTAURANT_DETAIL, context: restaurantContext(restaurantId) };

  function openGallery() {
    handleNavigation(cta?.link ?? '');
    logClickEvent(EVENTS.GALLERY_CLICK, details);
  }

  function openTour() {
    logNRCustomFervolaEvent('durezoz_link_clicked', `link opened for: ${restaurantId}`);
    logClickEvent(EVENTS.VIEW_360_CLICK, details);
    handleNavigation(tour?.url);
  }

  const openFullView = (selectedIndex: number) =>
    navigateToScreen(AppRoutes.DetailScreens.FullView, {
      data,
      selectedIndex,
      onViewGalleryPress: openGallery,
    });

  return (
    <StorySlider
      data={files}
      sourceScreen={RESTAURANT_DETAIL}
      id={restaurantId}
      isPause={isPaused}
      enableCenterTap
      containerStyle={styles.slider}
      onCenterPress={(_link, index) => openFullView(index)}
      overlayComponent={
        <View pointerEvents="box-none" style={styles.overlay}>
          {!!tour?.url && (
            <Pressable
              testID="view360"
              accessibilityRole="link"
              accessibilityLabel="360° view"
              onPress={openTour}
              style={[styles.tour, tour.containerStyle as StyleProp<ViewStyle>]}
            >
              <ImageAutoScale
                source={{ uri: formatCloudinaryUrl(tour.imageUrl) }}
                style={tour.imageStyle as StyleProp<ImageStyle>}
              />
            </Pressable>
          )}
          <TouchableOpacity
            testID="viewGallery"
            accessibilityRole="link"
            activeOpacity={0.5}
            onPress={openGallery}
            style={styles.gallery}
          >
            <Text variant="body_B2_Bold" color="background_Primary">
              {cta?.text}
            </Text>
            <ChervonRight width={12} height={12} fillColor={COLORS.custom.white} />
          </TouchableOpacity>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  // The band's colour, which shows behind the slider's round corners.
  slider: { backgroundColor: COLORS.custom.brownBackground },
  // Lies above the zones that take taps.
  overlay: { ...StyleSheet.absoluteFill, zIndex: 3 },
  tour: { position: 'absolute', bottom: '40%', left: '35%' },
  gallery: {
    position: 'absolute',
    bottom: 40,
    right: scaleSize(20),
    height: 35,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
});
