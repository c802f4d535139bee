import type { CombinedOffer, CombinedOffers } from '../data/buyDealLanding';

type Changes = Record<string, Partial<CombinedOffer> | null>;

const isRecord = (value: unknown): value is Changes =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The offers at one time: those that `ticketIdCtx` names, with its details about each. */
export function offersOfSlot(offers: CombinedOffers, ticketIdCtx: unknown): CombinedOffers {
  if (!isRecord(ticketIdCtx)) return offers;
  const ticketListings = offers.ticketListings?.map(listing => {
    const ticketDetails = listing?.ticketDetails?.flatMap(offer => {
      const id = String(offer?.ticketId);
      return offer && Object.hasOwn(ticketIdCtx, id) ? [{ ...offer, ...ticketIdCtx[id] }] : [];
    });
    return listing && ticketDetails?.length ? { ...listing, ticketDetails } : null;
  });
  return { ...offers, ticketListings: ticketListings ?? null };
}
