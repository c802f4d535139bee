import { RadioGroup } from '@fervola/design/controls/RadioGroup';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { type AnalyticsEvent, EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { isIOS } from '@fervola/shell/platformFlags';
import { showToast } from '@fervola/shell/toast';
import { useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DealCounterContext } from '../DealCounterContext';
import type { CombinedOffer, OfferListing } from '../data/buyDealLanding';
import { refuseOffer } from '../logic/guestLimits';
import { CombinedOfferRow, FEE_TAGS } from './CombinedOfferRow';
import { DealSelectionNote } from './DealSelectionNote';

type Props = { restaurantId?: string; source?: string };
type PickOffer = (offer: CombinedOffer, index: number) => void;

/** The offers that share the seats of the chosen time; one of them is to be picked. */
export function CombinedOffersList({ restaurantId, source }: Props) {
  const { count, selectedSlot, setSlot } = useContext(DealCounterContext);
  const { availableCombinedOffers: offers, dealNote } = selectedSlot ?? {};
  if (!count || !offers) return <View style={styles.hidden} />;

  const selectCombinedOffer: PickOffer = (offer, index) => {
    const { ticketId, slotId, minMaxCover, genderRatioDetail, reminderNote, dealCategory } = offer;
    const refusal = refuseOffer(count, offer);
    const seen = { offer_id: ticketId, inventory_left: offer.availableInventoryCount };
    if (refusal) {
      showToast(refusal);
      log(EVENTS.SELECT_OFFER_REFUSED, index, {
        ...seen,
        selected_guest: count,
        message: refusal,
        source,
      });
      return;
    }
    log(EVENTS.SELECT_OFFER_CLICK, index, { ...seen, source });
    setSlot?.({
      ...selectedSlot,
      slotId,
      ticketId,
      dealNote: { data: offer.dealNote },
      minMaxCover,
      genderRatioDetail,
      reminderNote,
      dealCategory,
    });
  };

  return (
    <View>
      <View style={styles.card}>
        {!!offers.header?.title && (
          <Text variant="header_H5" color="text_Highest_Emphasis" accessibilityRole="header">
            {offers.header.title}
          </Text>
        )}
        {offers.ticketListings?.map(
          (listing, place) =>
            listing && (
              // biome-ignore lint/suspicious/noArrayIndexKey: a listing has no id, and keeps its place.
              <Listing key={place} listing={listing} handleDealSelection={selectCombinedOffer} />
            ),
        )}
        {!!offers.footer?.text && (
          <Text variant="discount_Subheader_S1" color="text_Med_Emphasis" textAlign="center">
            {offers.footer.text}
          </Text>
        )}
      </View>
      {dealNote?.data && <DealSelectionNote widget={dealNote} restaurantId={restaurantId} />}
    </View>
  );
}

function log(event: AnalyticsEvent, index: number, context: object) {
  logClickEvent(event, {
    screen: LOG_SCREEN_NAME.DEALSELECTION,
    position: index + 1,
    context: convertJsonToString(context),
  });
}

function Listing({
  listing: { header, footer, ticketDetails },
  handleDealSelection,
}: {
  listing: OfferListing;
  handleDealSelection: PickOffer;
}) {
  return (
    <View style={styles.listing}>
      {!!(header?.title || header?.imageId) && (
        <View style={styles.header}>
          <ImageAutoScale
            source={{ uri: formatCloudinaryUrl(header.imageId, LOGO_HEIGHT) }}
            height={LOGO_HEIGHT}
          />
          <Text
            variant="body_B2_Bold"
            color={header.headerStyling?.titleColor || 'text_High_Emphasis'}
            style={styles.shrinking}
          >
            {header.title}
          </Text>
        </View>
      )}
      <CombinedOfferRadioGroup ticketDetails={ticketDetails} handleDealSelection={handleDealSelection} />
      {!!footer?.text && (
        <Pressable
          accessibilityRole={footer.cta?.link ? 'link' : undefined}
          onPress={() => handleNavigation(footer.cta?.link)}
          style={styles.footer}
        >
          <Text variant="body_B3_Reg" color="text_Med_Emphasis" allowParser parserDictionary={FEE_TAGS}>
            {footer.text}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

function CombinedOfferRadioGroup({
  ticketDetails,
  handleDealSelection,
}: Pick<OfferListing, 'ticketDetails'> & { handleDealSelection: PickOffer }) {
  const { selectedSlot } = useContext(DealCounterContext);
  const items = ticketDetails?.map(offer => {
    const id = offer?.ticketId;
    if (!id) return null;
    const isSelected = id === selectedSlot?.ticketId;
    return {
      id,
      parentId: id,
      isSelected,
      offer,
      rightComponent: <CombinedOfferRow data={offer} isSelected={isSelected} />,
    };
  });
  return (
    <RadioGroup
      items={items}
      onItemPress={({ offer }, index) => handleDealSelection(offer, index)}
      leftAlignRadioGroup
      customStyle={{ radio: styles.radio }}
    />
  );
}

const LOGO_HEIGHT = 14;
const { background_Primary, border_Secondary, divider } = COLORS.light;

const styles = StyleSheet.create({
  // On iOS the page would jump when the list grows during a touch.
  hidden: { height: isIOS ? 400 : 0 },
  card: {
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: background_Primary,
  },
  listing: { borderWidth: 1, borderRadius: 16, borderColor: border_Secondary, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 12, paddingBottom: 0 },
  shrinking: { flexShrink: 1 },
  radio: { alignItems: 'flex-start', margin: 0, marginLeft: 8, marginBottom: 0, paddingVertical: 12 },
  footer: { padding: 12, borderTopWidth: 1, borderColor: divider },
});
