import { useOnMount } from '@platform/useOnMount';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { AppointmentSlot } from '@storefront/features/cart/data/LocalCart';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { useAppStateListener } from '@storefront/ui-kit/hooks/useAppStateListener';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { type ReactNode, useEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SlotData } from '../../data/appointments';
import { useGetProductSlots } from '../../data/useGetProductSlots';
import { ARD_EVENTS } from '../../events';
import { PAST_SLOT_ERROR_MESSAGE } from '../../logic/proposedSlot';
import {
  formatSelectedSlot,
  generateDateRange,
  getSelectedDateWithStartOfDay,
  getSelectedTitles,
} from '../../logic/slotDates';
import { DayStrip } from './DayStrip';
import type { SlotFormProps } from './SlotForm';
import { SlotFormFooter } from './SlotFormFooter';
import { TimeGrid } from './TimeGrid';

type Props = SlotFormProps & {
  productId: string;
  isCustom?: boolean;
  /** The starts of the days, in seconds since the epoch. */
  vacationDays: readonly number[];
};

const timesOf = ({ dateSlots }: SlotData): AppointmentSlot[] => dateSlots?.[0]?.slots ?? [];

/** The form for a seller with fixed times: a day, and one of its free times. */
export function PresetSlotForm({
  slotData,
  selectedSlotInEpoch,
  onProceed,
  analytics,
  productId,
  isCustom,
  vacationDays,
}: Props) {
  const { storeId } = useStoreInfo();
  const today = useToday();
  const [day, setDay] = useState(() => Math.max(getSelectedDateWithStartOfDay(selectedSlotInEpoch), today));
  const [time, setTime] = useState(() => {
    // The time may have been booked by somebody else.
    const isFree = timesOf(slotData).some(({ start }) => start === selectedSlotInEpoch);
    return isFree ? selectedSlotInEpoch : 0;
  });
  const [hasPassed, setHasPassed] = useState(false);
  /** While true, the day is the one that the screen has already loaded. */
  const [isFirstDay, setIsFirstDay] = useState(true);
  const days = generateDateRange().filter(({ dateEpoch }) => !vacationDays.includes(dateEpoch));
  const { title, subtitle } = getSelectedTitles(days, day);
  const slotText = time ? formatSelectedSlot(time) : undefined;

  const changeTime = (next: number) => {
    setTime(next);
    setHasPassed(false);
  };
  const changeDay = (next: number) => {
    setIsFirstDay(false);
    setDay(next);
    changeTime(0);
  };
  // Yesterday's times are of no use to a page that stayed open.
  if (day < today) changeDay(today);

  const proceed = () => {
    if (time * 1000 < Date.now()) setHasPassed(true);
    else onProceed(time, slotText);
  };
  const grid = { selectedTime: time, onTimeChange: changeTime, analytics };

  return (
    <>
      <Heading>
        <Text category="b1" color="medium">
          {title}
        </Text>
      </Heading>
      <DayStrip days={days} selectedDay={day} onDayChange={changeDay} />
      <Heading>
        <Text category="b1" weight="bold">
          {subtitle}
        </Text>
      </Heading>
      <View style={styles.times}>
        {isFirstDay ? (
          <Times {...grid} times={timesOf(slotData)} />
        ) : (
          <ResetErrorBoundary key={day}>
            <TimesOfDay {...grid} storeId={storeId} productId={productId} date={day} custom={isCustom} />
          </ResetErrorBoundary>
        )}
      </View>
      <SlotFormFooter
        slotText={slotText}
        error={hasPassed ? PAST_SLOT_ERROR_MESSAGE : undefined}
        onProceed={proceed}
      />
    </>
  );
}

/** The start of today, also on a page that stays open overnight. */
function useToday() {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  useAppStateListener(drawAgain);
  useEffect(() => {
    const now = Date.now();
    const timer = setTimeout(drawAgain, new Date(now).setHours(24, 0, 0, 0) - now);
    return () => clearTimeout(timer);
  });
  return getSelectedDateWithStartOfDay();
}

function Heading({ children }: { children: ReactNode }) {
  const { value } = useTheme();
  return (
    <View style={styles.heading}>
      {children}
      <DashBorderLine type="solid" borderColor={value['color-basic-15']} style={styles.line} />
    </View>
  );
}

type GridProps = {
  selectedTime: number;
  onTimeChange: (time: number) => void;
  analytics: SlotFormProps['analytics'];
};

function TimesOfDay({
  selectedTime,
  onTimeChange,
  analytics,
  ...request
}: GridProps & Parameters<typeof useGetProductSlots>[0]) {
  const answer = useGetProductSlots(request);
  if (!answer) return <ActivityIndicator size="large" style={styles.waiting} />;
  return (
    <Times
      selectedTime={selectedTime}
      onTimeChange={onTimeChange}
      analytics={analytics}
      times={timesOf(answer)}
    />
  );
}

function Times({ times, analytics, ...rest }: GridProps & { times: AppointmentSlot[] }) {
  useOnMount(() => {
    Analytics.impressionEvent(analytics);
    if (times.length) return;
    const { category, context } = analytics;
    Analytics.impressionEvent({
      category: ARD_EVENTS.ALL_BOOKED,
      context: { category: category[0], context },
    });
  });
  return <TimeGrid {...rest} times={times} />;
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, margin: 16 },
  line: { flex: 1, marginTop: 0 },
  times: { flex: 1 },
  waiting: { marginTop: 48 },
});
