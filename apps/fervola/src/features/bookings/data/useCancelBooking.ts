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

/** Outlives the page: a booking that is opened again may still offer what was done. */
const accepted = new Set<unknown>();

const PAGES_WITH_BOOKINGS = ['bookingsListDetail', 'homeBase', 'payBillLanding', 'rdpBase'];

/** Cancels a booking; one that is being cancelled, or is, is never cancelled again. */
export function useCancelBooking(booking: BookedDealDetailQueryVariables, onCancelled: () => void) {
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
    const isDone =
      accepted.has(orderId) || (await isAccepted().catch(() => false)) || (await isGone().catch(() => false));
    if (diner !== dinerVariable()) return;
    if (hasLeft.current) refreshPagesWithBookings();
    if (isDone) {
      accepted.add(orderId);
      setState('cancelled');
      if (!hasLeft.current) onCancelled();
      return;
    }
    isSent.current = false;
    setState('booked');
    showToast(localizedString('BOOKED-DEAL-DETAIL.CANCELLED_POP_UP.failed'), 'error');
  }

  /** The diner has gone back to them, and finds the booking as it was. */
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
    // The link itself leads nowhere new; only an accepted cancellation has one.
    const answer = data?.cancelBooking?.data as { navigationUrl?: string } | null | undefined;
    return !!answer?.navigationUrl;
  }

  /** It may have been cancelled before, or now without an answer: its page then no longer offers it. */
  async function isGone() {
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
