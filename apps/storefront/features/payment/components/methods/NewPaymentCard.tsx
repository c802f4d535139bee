import { useOnMount } from '@platform/useOnMount';
import { CheckBox } from '@storefront/design/controls/CheckBox';
import { Input } from '@storefront/design/controls/Input';
import { Stack } from '@storefront/design/layout/Stack';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { RBI_GUIDELINE, SAVE_CARD } from '../../copies';
import { usePaymentDispatch } from '../../data/PaymentContext';
import { usePaymentOrder } from '../../data/usePaymentOrder';
import { usePaymentStoreId } from '../../data/usePaymentStore';
import { PAYMENT_EVENTS } from '../../events';
import { formatExpiry, readExpiry } from '../../logic/cardExpiry';
import { getCardLogoFromBin } from '../../logic/getCardLogoFromBin';
import { RbiTncDialog } from './RbiTncDialog';

const BIN_LENGTH = 6;
const LONGEST_NUMBER = 19;
const TYPING_MS = 2000;

const EMPTY = { cardNumber: '', expiry: '', cvv: '', cardHolderName: '', saveMethod: true };

/** The form for a new card. Its data stays on this page, and is sent to the gateway only. */
export function NewPaymentCard() {
  const label = usePaymentOrder()?.id;
  const dispatch = usePaymentDispatch();
  const [card, setCard] = useState(EMPTY);
  const [isReading, setIsReading] = useState(false);
  const { logo, hint } = useCardNetwork(card.cardNumber);
  const expiryField = useRef<TextInputInstance>(null);
  const cvvField = useRef<TextInputInstance>(null);
  const nameField = useRef<TextInputInstance>(null);
  useTypedCardEvent(card.cardNumber);

  const event = { category: PAYMENT_EVENTS.SAVE_CARD, label };
  useOnMount(() => Analytics.impressionEvent({ ...event, context: { checked: true } }));

  /** Selects the card with the whole form, as another method may have been selected meanwhile. */
  const change = (changed: Partial<typeof card>) => {
    const next = { ...card, ...changed };
    setCard(next);
    const { expiry, ...newCard } = next;
    dispatch({
      type: 'UPDATE_SELECTED_PAYMENT_METHOD',
      payload: {
        category: 'NEW',
        type: 'CARD',
        value: 'CARD_NEW',
        cardDetails: { newCard: { ...newCard, ...readExpiry(expiry) } },
      },
    });
  };
  const changeExpiry = (typed: string) => {
    const expiry = formatExpiry(typed, card.expiry);
    change({ expiry });
    if (expiry.length === 5 && typed.length > card.expiry.length) cvvField.current?.focus();
  };
  const toggleSaving = () => {
    const saveMethod = !card.saveMethod;
    Analytics.clickEvent({ ...event, context: { checked: saveMethod } });
    change({ saveMethod });
  };

  return (
    <Stack spacing="space-medium">
      <Input
        label="Card number"
        value={card.cardNumber}
        onChangeText={text => change({ cardNumber: text.replace(/\s/g, '').slice(0, LONGEST_NUMBER) })}
        keyboardType="numeric"
        autoComplete="cc-number"
        textContentType="creditCardNumber"
        spellCheck={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => expiryField.current?.focus()}
        error={Boolean(hint)}
        hint={hint}
        accessoryRight={
          logo ? (
            <View style={styles.network}>
              <CdnImage id={logo} width={44} height={20} resizeMode="contain" />
            </View>
          ) : null
        }
      />
      <View style={styles.row}>
        <Input
          ref={expiryField}
          label="Valid through"
          placeholder="MM/YY"
          value={card.expiry}
          onChangeText={changeExpiry}
          maxLength={5}
          keyboardType="numeric"
          autoComplete="off"
          spellCheck={false}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => cvvField.current?.focus()}
          style={styles.half}
        />
        <Input
          ref={cvvField}
          label="CVV"
          value={card.cvv}
          onChangeText={cvv => change({ cvv })}
          maxLength={4}
          secureTextEntry
          keyboardType="numeric"
          autoComplete="off"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => nameField.current?.focus()}
          style={styles.half}
        />
      </View>
      <Input
        ref={nameField}
        label="Name on card"
        value={card.cardHolderName}
        onChangeText={cardHolderName => change({ cardHolderName })}
        autoComplete="name"
        spellCheck={false}
        returnKeyType="go"
      />
      <CheckBox checked={card.saveMethod} onChange={toggleSaving}>
        <Text category="b2">
          {SAVE_CARD}
          <Text
            category="b2"
            color="positive"
            role="link"
            onPress={() => setIsReading(true)}
            style={styles.link}
          >
            {RBI_GUIDELINE}
          </Text>
        </Text>
      </CheckBox>
      <RbiTncDialog canShowDialog={isReading} onCloseDialog={() => setIsReading(false)} />
    </Stack>
  );
}

/** The card's network, or a hint that there is none, once the first digits are typed. */
function useCardNetwork(cardNumber: string) {
  const [network, setNetwork] = useState({ logo: '', hint: '' });
  const bin = cardNumber.slice(0, BIN_LENGTH);
  const asked = useRef('');

  useEffect(() => {
    const isTypedOn = cardNumber.length > BIN_LENGTH;
    if (isTypedOn && asked.current === bin) return;
    asked.current = bin;
    // No request for a number that was pasted as a whole.
    if (isTypedOn || bin.length < BIN_LENGTH) return setNetwork({ logo: '', hint: '' });
    // Ignores an answer for digits that have changed since.
    const tell = (found: typeof network) => asked.current === bin && setNetwork(found);
    getCardLogoFromBin(bin).then(
      logo => tell({ logo, hint: '' }),
      (failure: Error) => tell({ logo: '', hint: failure.message }),
    );
  }, [cardNumber.length, bin]);

  return network;
}

/** Reports that a card number was typed, but never the number. */
function useTypedCardEvent(cardNumber: string) {
  const cart = useCartViewData(usePaymentStoreId() ?? '');
  const order = usePaymentOrder();

  const tell = useEffectEvent(() =>
    Analytics.clickEvent({
      category: PAYMENT_EVENTS.CARD_NUMBER,
      context: {
        cartId: cart?.id,
        orderId: order?.id,
        productType: cart?.cartType ?? order?.orderType,
        transactionId: order?.txnId,
        paymentAmount: cart?.bill?.billTotal ?? order?.bill.billTotal,
      },
    }),
  );
  useEffect(() => {
    if (!cardNumber) return;
    const timer = setTimeout(tell, TYPING_MS);
    return () => clearTimeout(timer);
  }, [cardNumber]);
}

const styles = StyleSheet.create({
  network: { height: 20, borderRadius: 4, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: SpacingValue['space-medium'] },
  half: { flex: 1 },
  link: { textDecorationLine: 'underline' },
});
