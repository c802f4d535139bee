import { MapMarkerIcon } from '@fervola/design/icons';
import { drawing } from '@fervola/design/icons/drawing';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { getVariant } from '@fervola/design/utilities/getVariant';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { Circle, Path } from '@platform/Svg';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

type Words = string | null;

export type BookingInfo = {
  bookingStatus?: Words;
  bookingStatusStyle?: { variant?: Words; style?: unknown } | null;
  dateTimeInfo?: { day?: Words; date?: Words; timeString?: Words } | null;
  slotType?: Words;
  guestCount?: Words;
  dealCategory?: Words;
  dealValidityInfo?: { availabilityDay?: Words; availabilityTime?: Words; validityDate?: Words } | null;
  restaurantInfo?: {
    id?: Words;
    name?: Words;
    locality?: Words;
    city?: Words;
    phoneNumber?: Words;
    locationInfo?: { lat?: Words; long?: Words } | null;
  } | null;
};

type Props = BookingInfo & {
  testID?: string;
  hasLocation?: boolean;
  hasPhoneNumber?: boolean;
  onLocationPress?: () => void;
  onCallPress?: () => void;
  showRestInfo?: boolean;
};

const PhoneIcon = drawing(
  { width: 36, height: 36, viewBox: '0 0 36 36' },
  <>
    <Circle cx={18} cy={18} r={17.5} fill="#fff" stroke={COLORS.custom.separatorColourGrey} />
    <Path
      fill={COLORS.custom.orange}
      d="M13.2 10.6l2-.5 2 4.1-1.7 1.6c.8 1.9 2.2 3.4 4 4.3l1.7-1.7 4 2.1-.5 2c-.3 1.2-1.3 2-2.5 1.9-6-.4-10.9-5.3-11.2-11.3 0-1.2.9-2.2 2.2-2.5z"
    />
  </>,
);

/** When, for whom and where a booking is. */
export function BookingInfoSection(props: Props) {
  const { bookingStatus, bookingStatusStyle, dealValidityInfo: validity, restaurantInfo } = props;
  const { dateTimeInfo, slotType, guestCount, hasLocation, showRestInfo, testID } = props;
  const { day, date } = dateTimeInfo ?? {};
  const hasTime = !!(guestCount || slotType || day || date);
  if (!bookingStatus && !validity && !hasTime && !restaurantInfo && !hasLocation) return null;

  return (
    <View testID={testID} style={styles.section}>
      {!!bookingStatus && (
        <Text
          variant={getVariant(bookingStatusStyle?.variant, 'button_Text_BT5')}
          style={bookingStatusStyle?.style as StyleProp<TextStyle>}
        >
          {bookingStatus}
        </Text>
      )}
      {validity ? (
        <>
          <Text variant="body_B2_Bold">
            {[validity.availabilityDay, validity.availabilityTime].filter(Boolean).join(', ')}
          </Text>
          <Text variant="body_B2_Med">{validity.validityDate}</Text>
        </>
      ) : (
        <TimeRow {...props} />
      )}
      {restaurantInfo && showRestInfo && <RestaurantRow {...props} isBelowTime={hasTime} />}
    </View>
  );
}

function TimeRow({ dateTimeInfo, slotType, guestCount, dealCategory }: Props) {
  const { day, date, timeString } = dateTimeInfo ?? {};
  const isEvent = dealCategory === 'EVENTS';
  const count = { count: Number(guestCount) || 0 };
  const before = useUpdatedLocalization('COMMON.for');
  const guests = useUpdatedLocalization(isEvent ? 'COMMON.ticket' : 'COMMON.guest', count);
  return (
    <View style={styles.times}>
      {!!(day || date) && <Block large={day} small={date} />}
      {!!slotType && <Block large={slotType} small={timeString} />}
      {!!guestCount && <Block large={isEvent ? guestCount : `${before} ${guestCount}`} small={guests} />}
    </View>
  );
}

const Block = ({ large, small }: { large?: Words; small?: Words }) => (
  <View>
    <Text variant="header_H4_Med" style={styles.large}>
      {large}
    </Text>
    <Text variant="body_B2_Med" numberOfLines={1}>
      {small}
    </Text>
  </View>
);

function RestaurantRow(props: Props & { isBelowTime: boolean }) {
  const { restaurantInfo, hasLocation, hasPhoneNumber, onCallPress, onLocationPress, isBelowTime } = props;
  const { name, locality, city } = restaurantInfo ?? {};
  return (
    <View testID="restaurant-info" style={[styles.restaurant, isBelowTime && styles.belowTime]}>
      <View style={{ width: hasLocation && hasPhoneNumber ? '70%' : '80%' }}>
        <Text variant="body_B1_Reg" numberOfLines={2}>
          {name}
        </Text>
        <View style={styles.place}>
          <Text variant="body_B3_Reg" numberOfLines={1} style={styles.locality}>
            {locality}
          </Text>
          {!!city && (
            <Text variant="body_B2_Reg" style={styles.city}>
              {locality ? `, ${city}` : city}
            </Text>
          )}
        </View>
      </View>
      {hasPhoneNumber && (
        <Pressable
          testID="call-press"
          accessibilityRole="button"
          accessibilityLabel="Call the restaurant"
          onPress={onCallPress}
        >
          <PhoneIcon />
        </Pressable>
      )}
      {hasLocation && (
        <Pressable
          testID="location-press"
          accessibilityRole="button"
          accessibilityLabel="Show on the map"
          onPress={onLocationPress}
        >
          <MapMarkerIcon />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { padding: 16 },
  times: { width: '100%', flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
  large: { fontSize: 20, fontWeight: '500' },
  restaurant: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  belowTime: { marginTop: 16 },
  place: { flexDirection: 'row', alignItems: 'center' },
  locality: { flexShrink: 1 },
  city: { flexShrink: 0 },
});
