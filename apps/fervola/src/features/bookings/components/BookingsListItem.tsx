import type { BookingsListDetailQuery } from '@fervola/graphql/generated/bookingsListDetail';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { EVENTS } from '@fervola/shell/analytics/events';
import { StyleSheet } from 'react-native';
import { BookingCardDetail } from '../BookingCardDetail';

type Lists = NonNullable<NonNullable<BookingsListDetailQuery['bookingsListDetail']>['data']>;
type Booking = NonNullable<NonNullable<NonNullable<Lists[number]>['data']>['bookedDealList']>[number];
type Props = { widgetCard: Booking; verticalPosition: number };

const { BookingsListDetail } = AppRoutes.BookingsListDetailScreen;

export const BookingsListItem = ({ widgetCard, verticalPosition }: Props) =>
  widgetCard?.__typename === 'BookingDealInfo' ? (
    <BookingCardDetail
      {...widgetCard}
      ticketCtx={widgetCard.ticketCtx ?? {}}
      sourceScreen={BookingsListDetail}
      event={EVENTS.YOUR_BOOKINGS}
      index={verticalPosition}
      customStyle={styles.card}
    />
  ) : null;

const styles = StyleSheet.create({ card: { marginTop: 0, marginBottom: 20 } });
