import { useApolloClient } from '@apollo/client/react';
import { dinerVariable } from '@fervola/graphql/ApolloContext';
import {
  BookedDealDetailDocument,
  type BookedDealDetailQueryVariables,
} from '@fervola/graphql/generated/bookedDealDetail';
import { CancelBookingDocument } from '@fervola/graphql/generated/cancelBooking';
import { localizedString } from '@fervola/graphql/localization';
import { forceRefreshBrenzoHome, reloadNativeHome } from '@fervola/shell/host/hostBridge';
import { showToast } from '@fervola/shell/toast';
import { useEffect, useRef, useState } from 'react';

/**
 * Bookings that the server has cancelled. Kept beyond the page, as one that is opened again may still offer
 * to cancel.
 */
const accepted = new Set<unknown>();
export const hasCancelled = (orderId?: unknown) => accepted.has(orderId);

const PAGES_WITH_BOOKINGS = ['bookingsListDetail', 'homeBase', 'payBillLanding', 'rdpBase'];

/** Cancels a booking, never twice. `reload` shows what has become of it. */
export function useCancelBooking(booking: BookedDealDetailQueryVariables, reload: () => void) {
  const { orderId } = booking;
  const client = useApolloClient();
  const [state, setState] = useState<'booked' | 'cancelling' | 'cancelled'>('booked');
  const isSent = useRef(false);
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);

  async function cancel() {
    reloadNativeHome();
    forceRefreshBrenzoHome();
    if (isSent.current) return;
    isSent.current = true;
    setState('cancelling');
    const diner = dinerVariable();
    const answer = accepted.has(orderId) || (await isAccepted().catch(() => 'lost' as const));
    const isCancelled = answer === true;
    const isClosed = !isCancelled && (await isNoLongerOffered().catch(() => false));
    if (diner !== dinerVariable()) return;
    if (isCancelled) accepted.add(orderId);
    isSent.current = isCancelled;
    setState(isCancelled ? 'cancelled' : 'booked');
    if (hasLeft.current || isClosed) refreshPagesWithBookings();
    if (answer === false || (!isCancelled && !isClosed))
      showToast(localizedString('BOOKED-DEAL-DETAIL.CANCELLED_POP_UP.failed'), 'error');
    if ((isCancelled || isClosed) && !hasLeft.current) reload();
  }

  /** The diner may have gone back to pages that still show the booking as it was. */
  function refreshPagesWithBookings() {
    for (const query of client.getObservableQueries()) {
      if (PAGES_WITH_BOOKINGS.includes(query.queryName ?? '')) query.refetch().catch(() => {});
    }
  }

  async function isAccepted() {
    const { data } = await client.query({
      query: CancelBookingDocument,
      variables: { orderId },
      fetchPolicy: 'no-cache',
    });
    // The answer's link isn't followed: it only tells that the cancellation was accepted.
    const answer = data?.cancelBooking?.data as { navigationUrl?: string } | null | undefined;
    return !!answer?.navigationUrl;
  }

  /**
   * Whether the booking's page no longer offers to cancel it. It may have been cancelled by a request whose answer
   * was lost, or be redeemed: only the page can tell.
   */
  async function isNoLongerOffered() {
    const { data } = await client.query({
      query: BookedDealDetailDocument,
      variables: booking,
      fetchPolicy: 'no-cache',
    });
    const widgets = data?.bookedDealDetail?.data;
    return !!widgets && !widgets.some(widget => widget?.__typename === 'DealsTextBanner');
  }

  return { cancel, isCancelling: state === 'cancelling', isCancelled: state === 'cancelled' };
}
