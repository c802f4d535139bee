import { StyledInlineChip } from '@fervola/design/controls/StyledInlineChip';
import { Icon, IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddButton } from '../cards/AddButton';
import { amountOf, type DealInventory } from '../cards/logic/prepaidDeal';
import type { EventWidgetOf } from './logic/eventWidget';
import type { TicketPick } from './logic/ticketPick';

type Tickets = NonNullable<EventWidgetOf<'TicketListingEvents'>['data']>['tickets'];
type Ticket = NonNullable<NonNullable<Tickets>[number]>;
export type ModifyTicketSelection = (
  isIncrement: boolean,
  dealId: string | null,
  inventoryDetails: DealInventory,
) => void;

type Props = {
  data?: Tickets;
  currentTicketState?: TicketPick;
  modifyTicketSelection: ModifyTicketSelection;
  restaurantId?: string;
  ticketId?: string;
};

/** The kinds of ticket. Any number of one kind can be taken. */
export function EventTicketCategories({
  data,
  currentTicketState: pick,
  modifyTicketSelection,
  restaurantId,
  ticketId,
}: Props) {
  const tickets = data?.filter(ticket => ticket !== null) ?? [];
  const [openTerms, setOpenTerms] = useState(tickets[0]?.offerId);

  const log = (details = {}) =>
    logClickEvent(EVENTS.GUEST_COUNTER, {
      screen: LOG_SCREEN_NAME.TICKET_SELECTION,
      context: convertJsonToString({
        r_id: restaurantId,
        no_of_guests: pick?.count,
        deal_id: pick?.dealId,
        ...details,
      }),
    });

  // biome-ignore lint/correctness/useExhaustiveDependencies: as the list first shows, and with each change of the pick.
  useEffect(() => {
    log();
  }, [pick]);

  function toggleTerms({ offerId, inventoryDetails }: Ticket) {
    const isOpening = offerId !== openTerms;
    setOpenTerms(isOpening ? offerId : undefined);
    if (isOpening) log({ ticket_id: ticketId, amount: inventoryDetails?.displayFee ?? undefined });
  }

  return tickets.map((ticket, index) => (
    <TicketCategory
      key={ticket.offerId ?? index}
      ticket={ticket}
      count={pick && pick.dealId === ticket.offerId ? pick.count : 0}
      areTermsShown={ticket.offerId === openTerms}
      toggleTerms={() => toggleTerms(ticket)}
      step={isIncrement => modifyTicketSelection(isIncrement, ticket.offerId, ticket.inventoryDetails ?? {})}
    />
  ));
}

type CategoryProps = {
  ticket: Ticket;
  count: number;
  areTermsShown: boolean;
  toggleTerms: () => void;
  step: (isIncrement: boolean) => void;
};

function TicketCategory({ ticket, count, areTermsShown, toggleTerms, step }: CategoryProps) {
  const { title, inventoryDetails, tnc, cta } = ticket;
  const { displayFee, strikeThroughFee, isSoldOut, soldOutText, min, max } = inventoryDetails ?? {};
  const { free, RUPEE_SYMBOL } = useUpdatedLocalization('COMMON');
  const colorOf = (color: string) => (isSoldOut ? 'text_Button_Disabled' : color);

  return (
    <View testID="ticketCategory" style={styles.category}>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text variant="body_B1_Bold" color={colorOf('text_Highest_Emphasis')}>
            {title}
          </Text>
          <View style={styles.prices}>
            {!!displayFee && (
              <Text variant="body_B2_Med" color={colorOf('text_High_Emphasis')}>
                {amountOf(displayFee) > 0 ? `${RUPEE_SYMBOL}${displayFee}` : free}
              </Text>
            )}
            {!!strikeThroughFee && (
              <Text variant="body_B2_Reg" color={colorOf('text_Low_Emphasis')} style={styles.struck}>
                {`${RUPEE_SYMBOL}${strikeThroughFee}`}
              </Text>
            )}
          </View>
        </View>
        {isSoldOut ? (
          <Text variant="body_B2_Med" color="negative" textAlign="right" style={styles.soldOut}>
            {soldOutText}
          </Text>
        ) : (
          <AddButton
            value={count}
            size="normal"
            min={min}
            max={max}
            ctaText={cta?.text}
            ctaTextColour="positive"
            onClickIncrement={() => step(true)}
            onClickDecrement={() => step(false)}
          />
        )}
      </View>
      <StyledInlineChip aria-expanded={areTermsShown} onPress={toggleTerms} style={styles.chip}>
        <Text variant="body_B3_Med" color={colorOf('text_Med_Emphasis')}>
          {tnc?.title}
        </Text>
        <Icon
          type={areTermsShown ? IconType.chevronUp : IconType.chevronDown}
          size={12}
          fillColor={colorOf('text_Med_Emphasis')}
        />
      </StyledInlineChip>
      {areTermsShown &&
        tnc?.texts?.map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two terms may say the same.
          <View key={index} style={styles.term}>
            <Icon
              type={IconType.tick}
              size={12}
              fillColor={colorOf('text_Med_Emphasis')}
              styles={styles.tick}
            />
            <Text variant="body_B3_Reg" color={colorOf('text_Med_Emphasis')} style={styles.words}>
              {text}
            </Text>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  category: {
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.light.divider,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  soldOut: { maxWidth: WINDOW_WIDTH * 0.29 },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  struck: { textDecorationLine: 'line-through' },
  chip: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, marginTop: 12 },
  term: { flexDirection: 'row', gap: 8, marginTop: 8 },
  tick: { marginTop: 2 },
});
