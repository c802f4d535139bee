import { useReactiveVar } from '@apollo/client/react';
import { FieldSetAmountInput } from '@fervola/components/FieldSetAmountInput';
import { OfferCallout } from '@fervola/components/OfferCallout';
import { OfferCardSeparator } from '@fervola/components/OfferCardSeparator';
import type { TextInput } from '@fervola/components/TextInput';
import { Text } from '@fervola/design/text/Text';
import { fvCartWebviewFunnel, locationBasedAlertThreshold } from '@fervola/graphql/clientState';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { EVENTS } from '@fervola/shell/analytics/events';
import {
  logClickEvent,
  logImpression,
  logNRCustomFervolaEvent,
  logScreenViewed,
} from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { OfferTypes } from '@fervola/shell/enumerations';
import { openCartWebView } from '@fervola/shell/host/hostBridge';
import { navigateToScreen } from '@fervola/shell/navigation';
import { useOnMount } from '@platform/useOnMount';
import { type ComponentRef, Fragment, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { DiscountData, TicketContext } from '../data/useDiscount';
import { ExtraBenefitOfferCard } from '../ExtraBenefitOfferCard';
import { useCurrentGpsLocation } from '../useCurrentGpsLocation';
import { VendorOfferCard } from '../VendorOfferCard';

type Props = {
  restaurantName: string;
  restaurantLocation: string;
  restaurantId: string;
  discountData: DiscountData;
  cartType: string;
  sourceScreen?: string;
  dealCategory?: string | null;
  ticketCtx?: TicketContext | null;
  restoLatLng?: { lat?: string | null; long?: string | null } | null;
};

const { PAYMENT_BILL } = LOG_SCREEN_NAME;

/** Shows the restaurant and its discounts, and takes the amount of the bill. */
export function PayBillModal({
  restaurantName,
  restaurantLocation,
  restaurantId,
  discountData,
  restoLatLng,
  ...order
}: Props) {
  const texts = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  const isPaidInWebView = useReactiveVar(fvCartWebviewFunnel);
  const locationThreshold = useReactiveVar(locationBasedAlertThreshold);
  const [distanceFromRx] = useCurrentGpsLocation({
    rxLatLng: restoLatLng && `${restoLatLng.lat},${restoLatLng.long}`,
    locationThreshold,
  });

  const field = useRef<ComponentRef<typeof TextInput>>(null);
  useOnMount(() => {
    field.current?.focus();
    const { discountPercent, isTOLQOrder, isYelvoUser, isDealOrder } = discountData;
    const context = JSON.stringify({ restaurant_id: restaurantId });
    logScreenViewed(PAYMENT_BILL);
    if (Number(discountPercent) > 0 && !isTOLQOrder) {
      const event = isYelvoUser ? EVENTS.YELVO_CARD_VIEW : EVENTS.DISCOUNT_CARD_VIEW;
      logImpression(event, { screen: PAYMENT_BILL, context });
    }
    if (isDealOrder) {
      logImpression(EVENTS.DEAL_CARD_VIEW, { screen: PAYMENT_BILL, context });
    }
  });

  function submit(amount: number) {
    const context = JSON.stringify({ restaurantId, amount });
    logClickEvent(EVENTS.NEXT_BTN_CLICK, { screen: PAYMENT_BILL, context });
    BottomSheetUtils.closeModal();
    logNRCustomFervolaEvent('PayModalProceedButtonPressed', String(amount));
    const params = { restaurantID: restaurantId, totalBillAmount: amount, ...order, distanceFromRx };
    if (isPaidInWebView) openCartWebView(JSON.stringify(params));
    else navigateToScreen(AppRoutes.PaymentScreens.PaymentCart, params);
  }

  const { amountInputData, redeemCharges, callouts } = discountData;
  const kinds = offerKinds(discountData);
  return (
    <View style={styles.sheet}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.aboveField}
      >
        <Text variant="allCaps_AC1">{texts.PAYING_TO}</Text>
        <Text variant="body_B1_Bold" color="text_Highest_Emphasis" style={styles.name}>
          {restaurantName}
        </Text>
        <Text variant="body_B3_Reg">{restaurantLocation}</Text>
        {kinds.length > 0 && (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.offers}
          >
            {kinds.map((kind, index) => (
              <Fragment key={kind}>
                {index > 0 && <OfferCardSeparator />}
                <OfferOfKind kind={kind} discountData={discountData} restaurantId={restaurantId} />
              </Fragment>
            ))}
          </ScrollView>
        )}
        <View style={[styles.callout, !kinds.length && styles.calloutAlone]}>
          <OfferCallout
            calloutText={callouts?.[0]?.text}
            textColor={callouts?.[0]?.textColor}
            hasNoOffers={!kinds.length}
          />
        </View>
      </ScrollView>
      <FieldSetAmountInput
        ref={field}
        screenName={PAYMENT_BILL}
        label={texts.ENTER_AMOUNT}
        submitLabel={texts.NEXT}
        minAmount={amountInputData?.minValue}
        maxAmount={amountInputData?.maxValue}
        redeemCharges={redeemCharges}
        onSubmit={submit}
      />
    </View>
  );
}

const offerKinds = ({ payBillWidgets }: DiscountData) =>
  Object.entries(payBillWidgets ?? {}).flatMap(([kind, offer]) =>
    kind !== '__typename' && offer ? kind : [],
  );

type OfferProps = { kind: string; discountData: DiscountData; restaurantId: string };

function OfferOfKind({ kind, discountData, restaurantId }: OfferProps) {
  const { payBillWidgets, isDealOrder, dealProperties } = discountData;
  const common = { restaurantId, disableOnPress: true, isPayBillModal: true, payBillStyles: styles.card };
  if (kind === OfferTypes.vendorOffer) {
    return (
      <VendorOfferCard
        {...payBillWidgets?.vendorOffer}
        {...common}
        isDealOrder={isDealOrder}
        dealProperties={dealProperties}
      />
    );
  }
  return kind === OfferTypes.extraBenefit ? (
    <ExtraBenefitOfferCard {...payBillWidgets?.extraBenefit} {...common} />
  ) : null;
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, paddingBottom: 16 },
  // Keeps the field and its button in sight above the keyboard.
  aboveField: { marginBottom: 16 },
  name: { marginTop: 8 },
  offers: { flexGrow: 1, justifyContent: 'center', marginTop: 16 },
  card: { width: 140, height: 142 },
  callout: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 6,
    marginTop: 16,
  },
  calloutAlone: { justifyContent: 'flex-start', marginTop: 24 },
});
