import { createContext, type ReactNode, useState } from 'react';
import type { CombinedOffer, CombinedOffers } from './data/buyDealLanding';

/** The chosen time, and the offer chosen for it. */
type SelectedSlot = Pick<
  CombinedOffer,
  'slotId' | 'genderRatioDetail' | 'minMaxCover' | 'reminderNote' | 'dealCategory' | 'ticketId'
> & {
  slotGroup?: number | null;
  /** As the server writes it. */
  reservationTime?: string | null;
  groupName?: string | null;
  /** What can be booked at this time. */
  availableCombinedOffers?: CombinedOffers | null;
  dealNote?: { data?: object | null } | null;
};

type DealDetails = {
  /** Rupees for one seat. */
  dealPrice?: number;
  dealMinCover?: number;
  dealMaxCover?: number;
  dealTitle?: string;
  /** Seats left on the chosen date. */
  selectedDateInventory?: number | null;
};

type DealCounter = {
  /** Guests. */
  count: number;
  increment?: () => void;
  decrement?: () => void;
  /** The chosen date, as the server writes it. */
  selectedDate?: string | null;
  setSelectedDate?: (date?: string | null) => void;
  /** Replaces the whole slot. */
  setSlot?: (slot: SelectedSlot | null) => void;
  resetSlotSelection?: () => void;
  selectedSlot?: SelectedSlot | null;
  /** Changes only the given fields. */
  setDealDetails?: (fields: DealDetails) => void;
  dealDetails?: DealDetails;
};

export const DealCounterContext = createContext<DealCounter>({ count: 0 });

/** What a diner has chosen so far of one deal. */
export function DealCounterProvider({ children }: { children: ReactNode }) {
  const [count, setCount] = useState(0);
  const [selectedDate, setSelectedDate] = useState<string | null>();
  const [selectedSlot, setSlot] = useState<SelectedSlot | null>(null);
  const [dealDetails, setDetails] = useState<DealDetails>({});

  const counter: DealCounter = {
    count,
    increment: () => setCount(guests => guests + 1),
    decrement: () => setCount(guests => guests - 1),
    selectedDate,
    setSelectedDate,
    setSlot,
    resetSlotSelection: () => setSlot(null),
    selectedSlot,
    setDealDetails: fields => setDetails(details => ({ ...details, ...fields })),
    dealDetails,
  };
  return <DealCounterContext value={counter}>{children}</DealCounterContext>;
}
