import { DateTimePicker } from '@platform/DateTimePicker';
import { useOnMount } from '@platform/useOnMount';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { convertToReadableDateAndTime } from '@storefront/features/orders/data/readableTimes';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useReducer, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { earliestMoment, latestMoment, MIN_INTERVAL, proposedSlot } from '../../logic/proposedSlot';
import { formatSelectedSlot } from '../../logic/slotDates';
import { LABELS, TEST_IDS } from './copies';
import type { SlotFormProps } from './SlotForm';
import { SlotFormFooter } from './SlotFormFooter';

/** The form for a seller without fixed times: the shopper proposes one. */
export function FreeSlotForm({ slotData, selectedSlotInEpoch, onProceed, analytics }: SlotFormProps) {
  const [day, setDay] = useState(selectedSlotInEpoch);
  const [time, setTime] = useState(selectedSlotInEpoch);
  const [picked, setPicked] = useState<'date' | 'time' | null>(null);
  const [, checkAgain] = useReducer((count: number) => count + 1, 0);
  const { start, error } = proposedSlot(day, time);

  useOnMount(() => Analytics.impressionEvent(analytics));

  const proceed = () => {
    // The time may have passed since it was chosen.
    if (proposedSlot(day, time).error) checkAgain();
    else onProceed(start);
  };
  const confirm = (moment: Date) => {
    const seconds = Math.floor(moment.getTime() / 1000);
    if (picked === 'date') setDay(seconds);
    else setTime(seconds);
    setPicked(null);
  };

  return (
    <>
      <ScrollView bounces={false} contentContainerStyle={styles.fields}>
        <AvailabilityMessage availabilityMessage={slotData.availabilityMessage} />
        <PickedField
          label={LABELS.PICK_YOUR_PREFERRED_DATE}
          text={day ? convertToReadableDateAndTime(day, 'dd/MM/yyyy') : ''}
          placeholder={LABELS.DATE_PLACEHOLDER}
          icon="Calendar"
          testID={TEST_IDS.DATE_INPUT}
          onPress={() => setPicked('date')}
        />
        <PickedField
          label={LABELS.SELECT_YOUR_PREFERRED_TIME}
          text={time ? convertToReadableDateAndTime(time, 'hh:mm a') : ''}
          placeholder={LABELS.TIME_PLACEHOLDER}
          icon="Timer"
          testID={TEST_IDS.TIME_INPUT}
          onPress={() => setPicked('time')}
        />
      </ScrollView>
      <SlotFormFooter
        slotText={start ? formatSelectedSlot(start) : undefined}
        error={error}
        onProceed={proceed}
      />
      {picked && (
        <DateTimePicker
          mode={picked}
          value={new Date()}
          title={picked === 'date' ? LABELS.PICK_YOUR_PREFERRED_DATE : LABELS.SELECT_YOUR_PREFERRED_TIME}
          minimumDate={picked === 'date' ? new Date() : earliestMoment(day)}
          maximumDate={latestMoment()}
          minuteInterval={MIN_INTERVAL}
          onConfirm={confirm}
          onCancel={() => setPicked(null)}
          testID={TEST_IDS.DATE_TIME_PICKER}
        />
      )}
    </>
  );
}

type FieldProps = {
  label: string;
  text: string;
  placeholder: string;
  icon: IconName;
  testID: string;
  onPress: () => void;
};

/** Looks like a field, and opens the phone's picker. */
function PickedField({ label, text, placeholder, icon, testID, onPress }: FieldProps) {
  const { value } = useTheme();
  return (
    <View style={styles.labelled}>
      <Text category="b2" weight="medium">
        {label}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityValue={{ text }}
        testID={testID}
        onPress={onPress}
        style={[styles.field, { borderColor: value['color-basic-15'] }]}
      >
        <Text category="b1" color={text ? 'highest' : 'color-basic-45'} style={styles.text}>
          {text || placeholder}
        </Text>
        <SvgIcon icon={icon} width={20} height={20} color="color-basic-60" />
      </Pressable>
    </View>
  );
}

/** The seller's working hours, in their own words. */
function AvailabilityMessage({ availabilityMessage }: { availabilityMessage?: string }) {
  const { value } = useTheme();
  const { name } = useStoreInfo();
  if (!availabilityMessage) return null;
  return (
    <View style={[styles.hours, { backgroundColor: value['color-primary-25'] }]}>
      <Text category="b2">
        {`${LABELS.AVAILABILITY_MESSAGE_PREFIX} `}
        <Text category="b2" weight="bold">
          {name}
        </Text>
      </Text>
      <Text category="b2" color="medium">
        {availabilityMessage}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 24, padding: 16 },
  labelled: { gap: 8 },
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  text: { flex: 1 },
  hours: { gap: 4, padding: 16, borderRadius: 12 },
});
