import { useErrorHandler } from '@platform/useErrorHandler';
import { fetchNow } from '@storefront/shell/dataCache/dataCache';
import { useEffect, useState } from 'react';
import { FetchScheduledMeetingSlots, type SlotData, type SlotRequest } from './appointments';

/** How long the loader stays after the answer, in milliseconds. */
const SETTLING = 1000;

/**
 * The times that can be booked for a product on a day; undefined while they load. A failure goes to the error
 * boundary above.
 */
export function useGetProductSlots({ storeId, productId, date, custom }: SlotRequest) {
  const [slotData, setSlotData] = useState<SlotData>();
  const fail = useErrorHandler();

  useEffect(() => {
    let isWanted = true;
    let timer: ReturnType<typeof setTimeout>;
    const settle = (data: SlotData) => {
      if (isWanted) timer = setTimeout(() => setSlotData(data), SETTLING);
    };
    const request = FetchScheduledMeetingSlots({ storeId, productId, date, custom });
    fetchNow(request).then(settle, error => isWanted && fail(error));
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [storeId, productId, date, custom, fail]);

  return slotData;
}
