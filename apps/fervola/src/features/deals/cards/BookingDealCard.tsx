import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { showToast } from '@fervola/shell/toast';
import { Picture } from '@platform/Picture';
import { useOnMount } from '@platform/useOnMount';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AddButton } from './AddButton';
import { DealPriceInfo } from './DealPriceInfo';
import {
  type CatalogSelection,
  GROUP_KEY,
  type ModifyDealValue,
  type PrepaidDeal,
  selectedDealOf,
} from './logic/prepaidDeal';
import { MoreDetailsChip } from './MoreDetailsChip';
import { type ConfirmDeal, PrepaidDealHalfCard } from './PrepaidDealHalfCard';
import { ABOVE_PANEL } from './SlidingPanel';

type Props = {
  data: PrepaidDeal;
  currentTicketState?: CatalogSelection;
  restaurantId?: string;
  /** Missing where the card only shows what was bought. */
  modifyDealValue?: ModifyDealValue;
  isAddFooterVisible?: boolean;
  index?: number;
  screenName?: string;
  customStyle?: StyleProp<ViewStyle>;
  moreDetailChipStyle?: StyleProp<ViewStyle>;
};

const { PREPAID_DEAL_SELECTION } = LOG_SCREEN_NAME;

/** A dining voucher: what it is, what it costs, and how many the diner takes. */
export function BookingDealCard({
  data,
  currentTicketState = {},
  restaurantId,
  modifyDealValue,
  isAddFooterVisible = true,
  index,
  screenName,
  customStyle,
  moreDetailChipStyle,
}: Props) {
  const { maxReachedMessage, SAME_SLOT_ERROR } = useUpdatedLocalization('BOOKED-DEAL-CARD');
  const { title, subtitle, tags, cta, dealValidation } = data;
  const offerId = data.offerId ?? '';
  const inventory = data.inventoryDetails ?? {};
  const { isSoldOut, soldOutText, soldOutTextColor, displayFee, min, max } = inventory;

  const selected = selectedDealOf(currentTicketState, offerId);
  const count = selected?.count ?? 0;
  const group = currentTicketState[GROUP_KEY];
  const isOtherGroupSelected = !!group && group !== dealValidation;
  const context = convertJsonToString({ restaurantId, dealId: offerId });

  useOnMount(() => {
    logImpression(EVENTS.VIEW_DEAL_LIST, { screen: PREPAID_DEAL_SELECTION, context: offerId });
    logImpression(EVENTS.VIEW_DEAL_LIST_SCROLL, {
      screen: PREPAID_DEAL_SELECTION,
      position: index,
      context: offerId,
    });
  });

  const confirm: ConfirmDeal = (id, chosen, details) => {
    modifyDealValue?.(false, id, { ...details, dealValidation }, chosen, true);
    BottomSheetUtils.closeModal();
  };

  function openSheet() {
    const isBlocked = screenName === PREPAID_DEAL_SELECTION && isOtherGroupSelected;
    BottomSheetUtils.openModal(
      <PrepaidDealHalfCard
        isAddFooterVisible={!isSoldOut && isAddFooterVisible && !isBlocked}
        cardData={data}
        restaurantId={restaurantId}
        offerId={offerId}
        indexOfDeal={index}
        currentTicketState={selected}
        isDifferentDealSelected={isOtherGroupSelected}
        handleConfirmPress={confirm}
      />,
      SHEET,
    );
    logClickEvent(EVENTS.DEAL_DETAILS_CLICK, { screen: PREPAID_DEAL_SELECTION, context });
  }

  function step(isIncrement: boolean) {
    // Before the first one is taken, the sheet shows the terms.
    if (count < 1) return openSheet();
    if (!isIncrement && count === min) modifyDealValue?.(false, offerId, undefined, 0, false);
    if (isIncrement && count === max) return showToast(maxReachedMessage, 'warning', ABOVE_PANEL);
    modifyDealValue?.(isIncrement, offerId, { ...inventory, dealValidation }, 0, false);
    logClickEvent(EVENTS.DEAL_ADD_CLICK, { screen: PREPAID_DEAL_SELECTION, context });
  }

  const hint = isSoldOut ? soldOutText : isOtherGroupSelected ? SAME_SLOT_ERROR : undefined;
  return (
    <View style={[styles.card, customStyle]}>
      <View style={styles.row}>
        <View style={styles.left}>
          <View style={styles.tags}>
            {tags?.map((tag, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two tags may say the same.
              <View key={position} style={styles.tag}>
                {!!tag?.logo && (
                  <Picture
                    testID="category-icon"
                    source={{ uri: formatCloudinaryUrl(tag.logo, 12) }}
                    style={styles.logo}
                  />
                )}
                {!!tag?.text && (
                  <Text
                    testID="category-text"
                    variant="discount_Body_B1"
                    color={tag.textColor || undefined}
                    style={styles.shrinking}
                  >
                    {tag.text}
                  </Text>
                )}
              </View>
            ))}
          </View>
          <Text
            testID="title-text"
            variant="body_B2_Bold"
            color={isSoldOut ? 'text_Button_Disabled' : 'text_Highest_Emphasis'}
          >
            {title}
          </Text>
          {!!displayFee && <DealPriceInfo {...inventory} hasAddButton />}
          <Text
            testID="subtitle-text"
            variant="discount_Subheader_S1"
            color={isSoldOut ? 'text_Button_Disabled' : 'text_Med_Emphasis'}
            style={styles.subtitle}
          >
            {subtitle}
          </Text>
        </View>
        <View style={styles.right}>
          {!cta?.text && !isSoldOut ? (
            <DealPriceInfo {...inventory} customStyle={styles.price} />
          ) : (
            <>
              <AddButton
                value={count}
                size="normal"
                min={min}
                max={max}
                ctaText={cta?.text}
                overrideDefaultCtaTextColour
                ctaTextColour="positive"
                isUnavailable={!!isSoldOut || isOtherGroupSelected}
                onClickIncrement={() => step(true)}
                onClickDecrement={() => step(false)}
              />
              {!!hint && (
                <Text
                  testID="sold-out-text"
                  variant="captionText"
                  color={(isSoldOut && soldOutTextColor) || 'text_Low_Emphasis'}
                  textAlign="center"
                  style={styles.hint}
                >
                  {hint}
                </Text>
              )}
            </>
          )}
        </View>
      </View>
      <MoreDetailsChip isSoldOut={isSoldOut} moreDetailChipStyle={moreDetailChipStyle} onPress={openSheet} />
    </View>
  );
}

const SHEET = {
  draggable: false,
  isCrossVisible: true,
  closeOnPressMask: true,
  testId: 'PREPAID_HALF_CARD',
  customStyles: {
    childContainer: { padding: 0 },
    childHeaderContainer: { paddingRight: 16, paddingTop: 18, paddingBottom: 0 },
  },
};

const styles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  row: { flexDirection: 'row', gap: 12 },
  left: { flex: 2, gap: 4 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  logo: { width: 12, height: 12 },
  shrinking: { flexShrink: 1 },
  subtitle: { fontSize: 12, textTransform: 'none' },
  right: { flex: 0.9, alignItems: 'center', marginTop: 10 },
  price: { alignSelf: 'flex-end' },
  hint: { width: WINDOW_WIDTH * 0.29, marginTop: 6 },
});
