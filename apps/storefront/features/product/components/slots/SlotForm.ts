import type { AnalyticsRecord } from '@storefront/shell/analytics/Analytics';
import type { SlotData } from '../../data/appointments';

/** The props of both forms for a time. All times are in seconds since the epoch. */
export type SlotFormProps = {
  slotData: SlotData;
  /** The time that was booked before; 0 without one. */
  selectedSlotInEpoch: number;
  onProceed: (start: number, slotText?: string) => void;
  analytics: AnalyticsRecord & { context: object };
};
