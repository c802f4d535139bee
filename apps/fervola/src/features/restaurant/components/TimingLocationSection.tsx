import { useReactiveVar } from '@apollo/client/react';
import { SvgIcon, TimingIcon, UnionIcon } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { currentLocationVariable } from '@fervola/graphql/clientState';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { openGoogleMapsDistanceMode } from '@fervola/shell/utilities/googleMaps';
import { Pressable, StyleSheet, View } from 'react-native';
import { type PageWidgetOf, restaurantContext } from '../logic/restaurantPage';
import { OutletTimingSheet } from './OutletTimingSheet';
import { SectionDivider } from './SectionDivider';
import { SectionTitle } from './SectionTitle';

type Props = {
  /** The spelling of the server and of the caller. */
  locatiomTimingData: PageWidgetOf<'TimingLocationMenuDetail'>;
  restaurantId?: string;
};

/** The restaurant's address, opening hours and telephone number. */
export function TimingLocationSection({ locatiomTimingData, restaurantId }: Props) {
  const { title, locationInfo, serviceability, timing, outletTiming, callRestaurant } = locatiomTimingData;
  const { latitude, longitude } = useReactiveVar(currentLocationVariable);

  const details = { screen: LOG_SCREEN_NAME.RESTAURANT_DETAIL, context: restaurantContext(restaurantId) };

  function openMaps() {
    openGoogleMapsDistanceMode(
      { lat: Number(locationInfo?.lat ?? 0), lng: Number(locationInfo?.long ?? 0) },
      { lat: Number(latitude ?? 0), lng: Number(longitude ?? 0) },
      locationInfo?.address ?? '',
    );
    logClickEvent(EVENTS.MAPS_CLICK, details);
  }

  function openTimings() {
    BottomSheetUtils.openModal(<OutletTimingSheet data={outletTiming} />, {
      draggable: true,
      isCrossVisible: true,
      closeOnPressMask: true,
    });
    logClickEvent(EVENTS.WEEKLY_TIMING_CLICK, details);
  }

  function call() {
    const number = callRestaurant?.text?.subtitle;
    if (!number) return;
    handleNavigation(`tel:${number}`);
    logClickEvent(EVENTS.CALL_RESTAURANT_CLICK, details);
  }

  return (
    <View style={styles.section}>
      <SectionTitle testID="timingLocationMenuDetailId">{title}</SectionTitle>
      <View style={styles.row}>
        <SvgIcon Icon={UnionIcon} style={styles.icon} />
        <Text variant="body_B2_Reg" color="text_Med_Emphasis" numberOfLines={2} style={styles.words}>
          {locationInfo?.address}
        </Text>
      </View>
      <OrangeLink testID="viewMap" text={STRING_LABELS.VIEW_ON_MAPS} onPress={openMaps} />
      <View style={[styles.row, styles.hours]}>
        <SvgIcon Icon={TimingIcon} style={styles.icon} />
        <Text variant="body_B2_Reg" color="text_Med_Emphasis" style={styles.words}>
          {serviceability?.statusMessage}
        </Text>
      </View>
      <View style={styles.links}>
        <OrangeLink text={timing?.subtitle} onPress={openTimings} />
        {callRestaurant && (
          <>
            <View style={styles.upright} />
            <OrangeLink text={callRestaurant.text?.title} onPress={call} isNext />
          </>
        )}
      </View>
      <SectionDivider />
    </View>
  );
}

type LinkProps = { text?: string | null; onPress: () => void; testID?: string; isNext?: boolean };

const OrangeLink = ({ text, onPress, testID, isNext }: LinkProps) => (
  <Pressable
    testID={testID}
    accessibilityRole="link"
    hitSlop={10}
    onPress={onPress}
    style={[styles.link, isNext && styles.next]}
  >
    <Text variant="body_B2_Bold" color={COLORS.custom.orange}>
      {text}
    </Text>
  </Pressable>
);

const INDENT = 28;

const styles = StyleSheet.create({
  section: { paddingTop: 24, paddingHorizontal: 16 },
  row: { width: '90%', flexDirection: 'row', marginTop: 12 },
  hours: { marginTop: 21 },
  icon: { width: INDENT, alignItems: 'flex-start', paddingTop: 2 },
  words: { flex: 1 },
  links: { flexDirection: 'row', alignItems: 'flex-end' },
  link: { alignSelf: 'flex-start', marginTop: 8, marginLeft: INDENT },
  next: { marginLeft: 0 },
  upright: {
    width: 1,
    height: 10,
    marginHorizontal: 12,
    marginBottom: 4,
    backgroundColor: COLORS.light.border_Secondary,
  },
});
