import { Icon, IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { isReservation } from '@fervola/shell/deals/categories';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { useContext, useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DealCounterContext } from '../DealCounterContext';
import type { CombinedOffer } from '../data/buyDealLanding';
import { canSeat } from '../logic/guestLimits';

type Props = { data: CombinedOffer; isSelected: boolean };

/** An offer: its title, its price and the seats left. */
export function CombinedOfferRow({ data, isSelected }: Props) {
  const {
    availableInventoryCount: seats,
    offer,
    displayFee,
    inventoryDetails,
    dealCategory,
    menuImages,
  } = data;
  const { count, selectedSlot, setSlot } = useContext(DealCounterContext);
  const isAvailable = canSeat(seats, count);

  const follow = useEffectEvent(() => {
    if (isSelected && !isAvailable) setSlot?.({ ...selectedSlot, ticketId: undefined, dealNote: null });
    const context = convertJsonToString({ offer_text: offer?.title, inventory_left: seats });
    logImpression(EVENTS.SELECT_OFFER_VIEW, { screen: LOG_SCREEN_NAME.DEALSELECTION, context });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: an offer that runs out is no longer chosen.
  useEffect(() => follow(), [isSelected, isAvailable]);

  const hasSeatsLine = !!seats && !isReservation(dealCategory) && !!offer?.adjoiningSubtext;
  const hasLink = !!offer?.cta?.text && isAvailable;
  return (
    <View style={styles.row}>
      <Text variant="body_B2_Bold" color={isAvailable ? 'text_Highest_Emphasis' : 'text_Button_Disabled'}>
        {offer?.title}
      </Text>
      {!!displayFee && (
        <Text
          key={String(isAvailable)}
          variant="body_B2_Med"
          color={isAvailable ? 'text_High_Emphasis' : 'text_Button_Disabled'}
          allowParser
          parserDictionary={isAvailable ? FEE_TAGS : FAINT_FEE_TAGS}
        >
          {displayFee}
        </Text>
      )}
      <View style={styles.line}>
        {hasSeatsLine && (
          <Text variant="body_B3_Med" color="positive">
            {`${seats} ${offer.adjoiningSubtext}`}
          </Text>
        )}
        {!seats && !!inventoryDetails?.title && (
          <Text variant="body_B3_Med" color={inventoryDetails.titleColor || 'negative'}>
            {inventoryDetails.title}
          </Text>
        )}
        {hasLink && hasSeatsLine && <View style={styles.dot} />}
        {hasLink && (
          <Pressable
            accessibilityRole="link"
            hitSlop={10}
            onPress={() =>
              handleNavigation(offer.cta?.link, undefined, undefined, false, menuImages ?? undefined)
            }
            style={styles.link}
          >
            <Text variant="body_B3_Med" color="primary">
              {offer.cta?.text}
            </Text>
            <Icon type={IconType.chevronRight} size={10} fillColor="primary" />
          </Pressable>
        )}
      </View>
    </View>
  );
}

const feeTags = (color: string) => ({
  b: { tag: Text, props: { variant: 'body_B2_Med', color } },
  bu: { tag: Text, props: { variant: 'body_B2_Med', color, style: { textDecorationLine: 'underline' } } },
  s: {
    tag: Text,
    props: {
      variant: 'body_B2_Reg',
      color: 'text_Low_Emphasis',
      style: { textDecorationLine: 'line-through' },
    },
  },
  default: { tag: Text, props: { variant: 'body_B2_Med', color } },
});
/** How the server's markup of prices and the lines beside them is drawn. */
export const FEE_TAGS = feeTags('text_High_Emphasis');
const FAINT_FEE_TAGS = feeTags('text_Button_Disabled');

const styles = StyleSheet.create({
  row: { flex: 1, gap: 4, marginLeft: 10 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: COLORS.custom.dot_grey },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
