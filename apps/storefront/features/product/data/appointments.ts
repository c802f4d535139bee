import type { AppointmentSlot } from '@storefront/features/cart/data/LocalCart';
import { dataOf } from '@storefront/shell/api/dataOf';
import { ScheduledMeetingSlotsEndpoint, VacationDaysEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';

/** The times that a store offers for a product on one day. */
export type SlotData = {
  /** The free times of that day; missing where the shopper proposes any time. */
  dateSlots?: { slots?: AppointmentSlot[] }[];
  /** Without a duration nothing can be booked. */
  duration?: unknown;
  /** The seller's working hours, in the seller's words. */
  availabilityMessage?: string;
};

export type AppointmentSettings = {
  /** Local midnights, in seconds since the epoch. */
  unavailableDays?: number[];
};

export type SlotRequest = {
  storeId: string;
  productId: string;
  /** Any time on the day, in seconds since the epoch. */
  date: number;
  /** The seller made the appointment for this shopper. */
  custom?: boolean;
};

export async function fetchScheduledMeetingSlots({ storeId, productId, date, custom }: SlotRequest) {
  const response = await getApiClient().get<SlotData>({
    endpoint: fillEndpoint(ScheduledMeetingSlotsEndpoint, { storeId }),
    queryParams: { productId, date: String(date), custom: String(custom ?? '') },
  });
  return dataOf(response, 'Could not fetch the meeting slots');
}

export async function fetchVacationDays({ storeId }: { storeId: string }) {
  const response = await getApiClient().get<AppointmentSettings>({
    endpoint: fillEndpoint(VacationDaysEndpoint, { storeId }),
  });
  return dataOf(response, 'Could not fetch the vacation days');
}

export const FetchScheduledMeetingSlots = defineEndpoint({
  name: 'FetchScheduledMeetingSlots',
  fetch: fetchScheduledMeetingSlots,
});

export const FetchVacationDays = defineEndpoint({
  name: 'FetchVacationDays',
  key: ({ storeId }: { storeId: string }) => `appointment-vacation-days/${storeId}`,
  fetch: fetchVacationDays,
});
