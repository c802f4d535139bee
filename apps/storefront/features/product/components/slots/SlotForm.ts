import type { AnalyticsRecord } from '@storefront/shell/analytics/Analytics';
import type { SlotData } from '../../data/appointments';

/** What both ways to choose a time are given. All moments are in seconds since the epoch. */
export type SlotFormProps = {
  slotData: SlotData;
  /** Booked before; 0 when there is none. */
  selectedSlotInEpoch: number;
  /** Any moment of the chosen day, and any moment with the chosen time of day. */
  onProceed: (day: number, time: number, slotText?: string) => void;
  analytics: AnalyticsRecord & { context: object };
};
