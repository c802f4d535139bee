import { Toast } from '@fervola/components/Toast';
import { NonVeg } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { ListComponent } from '@fervola/design/text/ListComponent';
import { ListItem } from '@fervola/design/text/ListItem';
import { Text } from '@fervola/design/text/Text';
import { transformStringToJsx } from '@fervola/design/text/transformStringToJsx';
import type { TextVariant } from '@fervola/design/text/variants';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { type AnalyticsEvent, EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@fervola/shell/constants';
import { isIOS } from '@fervola/shell/platformFlags';
import type { ToastHandle } from '@fervola/shell/toast';
import { currencyFormat } from '@fervola/shell/utilities/currencyFormat';
import { Button } from '@foundation/buttons/Button';
import { useOnMount } from '@platform/useOnMount';
import { memo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Accordion } from './Accordion';
import { AddButton } from './AddButton';
import { DiscountTag } from './DiscountTag';
import {
  amountOf,
  type DealInventory,
  type PrepaidDeal,
  roundToPaise,
  type SelectedDeal,
} from './logic/prepaidDeal';
import { stepVoucher } from './logic/stepVoucher';

export type ConfirmDeal = (offerId: string, count: number, inventoryDetails: DealInventory) => void;

type Props = {
  cardData: PrepaidDeal;
  restaurantId?: string;
  offerId: string;
  /** How many of this voucher the diner has chosen already. */
  currentTicketState?: SelectedDeal;
  indexOfDeal?: number;
  isAddFooterVisible?: boolean;
  isDifferentDealSelected?: boolean;
  handleConfirmPress: ConfirmDeal;
};

const { PREPAID_DEAL_SELECTION } = LOG_SCREEN_NAME;

/** One voucher in full, in the bottom sheet. A choice made there counts once it is confirmed. */
export const PrepaidDealHalfCard = memo(function PrepaidDealHalfCard({
  cardData,
  restaurantId,
  offerId,
  currentTicketState,
  indexOfDeal,
  isAddFooterVisible = true,
  isDifferentDealSelected,
  handleConfirmPress,
}: Props) {
  const texts = useUpdatedLocalization('BUYDEAL');
  const { RUPEE_SYMBOL } = useUpdatedLocalization('COMMON');
  const inventory = cardData.inventoryDetails ?? {};
  const { min, max, displayFeeRaw } = inventory;
  const [count, setCount] = useState(currentTicketState?.count || min || 0);
  const [areTermsShown, setAreTermsShown] = useState(true);
  const toast = useRef<ToastHandle>(null);
  const amount = roundToPaise(count * amountOf(displayFeeRaw));
  const isEmpty = count < 1;

  const log = (event: AnalyticsEvent, details = {}) =>
    logClickEvent(event, {
      screen: PREPAID_DEAL_SELECTION,
      context: convertJsonToString({ restaurantId, dealId: offerId, ...details }),
    });

  useOnMount(() => {
    const context = convertJsonToString({ restaurantId, dealId: offerId });
    logImpression(EVENTS.DEAL_HALF_CARD_VIEW, {
      screen: PREPAID_DEAL_SELECTION,
      position: indexOfDeal,
      context,
    });
    if (isDifferentDealSelected) toast.current?.start(texts.same_slot_error);
    return () => log(EVENTS.DEAL_HALF_CARD_CLOSE_CLICK);
  });

  function step(isIncrement: boolean) {
    if (isIncrement && count === max) return toast.current?.start(texts.prepaid_max_error);
    const next = stepVoucher(count, isIncrement, min);
    setCount(next);
    log(EVENTS.DEAL_HALF_CARD_COUNTER_CLICK, { count: next });
  }

  function confirm() {
    handleConfirmPress(offerId, count, inventory);
    log(EVENTS.DEAL_HALF_CARD_CONFIRM_CLICK, { amount });
  }

  const { inclusions, tnc } = cardData;
  return (
    <View style={styles.sheet}>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.body}>
        <SheetHeader {...cardData} />
        <View style={styles.divider} />
        <View style={styles.section}>
          <Text variant="body_B1_Bold">{inclusions?.title}</Text>
          {transformStringToJsx(inclusions?.description, { parserDictionary: INCLUSION_TAGS }, 'view')}
        </View>
        <View style={styles.band} />
        <Accordion
          title={tnc?.title}
          isExpanded={areTermsShown}
          setIsExpanded={setAreTermsShown}
          logEvent={() => log(EVENTS.DEAL_HALF_CARD_TNC_CLICK)}
          backgroundColor={background_Primary}
          titleTextVariant="body_B1_Bold"
          styleObj={styles.section}
          accordionListBodyStyle={styles.terms}
          listComponent={transformStringToJsx(tnc?.description, { parserDictionary: TERM_TAGS }, 'view')}
        />
        <View style={styles.divider} />
      </ScrollView>
      {isAddFooterVisible && (
        <View style={styles.footer}>
          <View style={styles.stepper}>
            <AddButton
              value={count}
              size="normal"
              min={min}
              max={max}
              overrideDefaultCtaTextColour
              ctaTextColour="positive"
              onClickIncrement={() => step(true)}
              onClickDecrement={() => step(false)}
            />
          </View>
          <Button
            testID="confirmButton"
            variant="positive"
            buttonSize="small"
            isDisabled={isEmpty}
            onPress={confirm}
            style={styles.confirm}
          >
            <Text
              testID="filterApply"
              variant="button_Text_BT5"
              color={isEmpty ? 'text_Button_Disabled' : 'background_Primary'}
            >
              {isEmpty
                ? texts.confirm_deal
                : `${texts.confirm_deal} | ${RUPEE_SYMBOL}${currencyFormat(amount)}`}
            </Text>
          </Button>
        </View>
      )}
      <Toast ref={toast} />
    </View>
  );
});

function SheetHeader({ tags, title, subtitle, inventoryDetails, expiryText, expiryTextColor }: PrepaidDeal) {
  const { displayFee, strikeThroughFee, discountText } = inventoryDetails ?? {};
  const expiryColor = expiryTextColor || COLORS.light.text_Med_Emphasis;
  return (
    <View style={styles.header}>
      <View style={styles.tags}>
        {tags?.map((tag, index) =>
          tag?.logo ? (
            <ImageWithLoader
              // biome-ignore lint/suspicious/noArrayIndexKey: two tags may say the same.
              key={index}
              imageUrl={formatCloudinaryUrl(tag.logo, 16, 16)}
              width={16}
              height={16}
            />
          ) : (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: two tags may say the same.
              key={index}
              variant="discount_Body_B1"
              color={tag?.textColor || undefined}
              style={styles.tag}
            >
              {tag?.text}
            </Text>
          ),
        )}
      </View>
      <Text variant="header_H5" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.prices}>
        <Text variant="body_B1_Med">{displayFee}</Text>
        {!!strikeThroughFee && (
          <Text variant="body_B2_Reg" color={COLORS.custom.grey45} style={styles.struck}>
            {strikeThroughFee}
          </Text>
        )}
        {!!discountText && <DiscountTag text={discountText} />}
      </View>
      <Text variant="body_B3_Reg">{subtitle}</Text>
      {!!expiryText && (
        <View style={styles.expiry}>
          <NonVeg />
          <Text customColor={{ light: expiryColor, dark: expiryColor }} style={styles.bold}>
            {expiryText}
          </Text>
        </View>
      )}
    </View>
  );
}

const listTags = (variant: TextVariant, color: string) => ({
  ol: { tag: ListComponent, props: { isOrdered: true } },
  ul: { tag: ListComponent, props: {} },
  li: { tag: ListItem, props: { variant, color } },
  default: { tag: Text },
});
const INCLUSION_TAGS = listTags('body_B1_Reg', 'text_Med_Emphasis');
const TERM_TAGS = listTags('body_B3_Reg', 'text_High_Emphasis');

const { background_Primary, background_Secondary_Alpha, divider } = COLORS.light;

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, maxHeight: SCREEN_HEIGHT * 0.8 },
  body: { flexGrow: 0, flexShrink: 1, backgroundColor: background_Primary },
  header: { paddingHorizontal: 16, paddingBottom: 16, gap: 6 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  tag: { lineHeight: 20, fontWeight: isIOS ? undefined : '600' },
  title: { fontWeight: '900' },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  struck: { textDecorationLine: 'line-through' },
  expiry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  bold: { fontWeight: '700' },
  divider: { height: 1, backgroundColor: divider },
  section: { padding: 16, gap: 8 },
  band: { height: 8, backgroundColor: background_Secondary_Alpha },
  terms: { backgroundColor: background_Primary },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    backgroundColor: background_Primary,
    boxShadow: '0px -4px 12px rgba(2, 6, 12, 0.08)',
  },
  stepper: { width: SCREEN_WIDTH / 4 },
  confirm: { width: SCREEN_WIDTH / 2 },
});
