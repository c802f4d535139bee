import { AddCircleOutlined } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { type AnalyticsEvent, EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { CART_BILL_TIP_VALUES } from '@fervola/shell/constants';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { currencyFormat } from '@fervola/shell/utilities/currencyFormat';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { CustomTipSheet } from './CustomTipSheet';

/** Sets the tip, 0 for none. */
export type UpdateTip = (amount: number) => void;

type Props = {
  screenName?: string;
  isPaid: boolean;
  enableTip: boolean;
  /** What the bill holds. */
  tip?: string | number | null;
  maxTip: number;
  updateTippingAmount?: UpdateTip;
};

const RUPEE = STRING_LABELS.INR_CURRENCY_SYMBOL;
const FADE = 1000;

/** The bill's tip. Before the payment, the buttons to choose one. */
export function TipRow({ screenName, isPaid, enableTip, tip, maxTip, updateTippingAmount }: Props) {
  const texts = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  const [areChipsShown, setAreChipsShown] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));

  const amount = Number(tip) || 0;
  const isOther = amount !== 0 && !CART_BILL_TIP_VALUES.some(value => value === amount);

  const log = (event: AnalyticsEvent, context?: string) =>
    screenName && logClickEvent(event, { screen: screenName, context });

  function toggleChips() {
    const duration = FADE;
    const toValue = areChipsShown ? 0 : 1;
    Animated.timing(opacity, { toValue, duration, useNativeDriver: NATIVE_DRIVER }).start();
    setAreChipsShown(!areChipsShown);
    if (!areChipsShown && screenName) {
      logImpression(EVENTS.TIPPING_WIDGET_VIEW, { screen: screenName });
    }
    log(EVENTS.ADD_TIP_CLICK);
  }

  function clear() {
    updateTippingAmount?.(0);
    log(EVENTS.CLEAR_TIP, String(amount));
  }

  function submitCustom(next: number) {
    updateTippingAmount?.(next);
    BottomSheetUtils.closeModal();
    log(EVENTS.CUSTOM_TIP_NEXT, String(next));
  }

  function choose(value: number | string, isSelected: boolean) {
    if (typeof value === 'number') {
      if (isSelected) return clear();
      updateTippingAmount?.(value);
      log(EVENTS.TIP_CLICK(value));
      return;
    }
    BottomSheetUtils.openModal(
      <CustomTipSheet
        screenName={screenName}
        initialValue={amount}
        minAmount={1}
        maxAmount={maxTip}
        onSubmit={submitCustom}
        closeModal={BottomSheetUtils.closeModal}
      />,
      {
        screenName,
        draggable: false,
        isCrossVisible: false,
        closeOnPressMask: true,
        testId: 'TIP_MODAL',
        animationType: 'slide',
        keyboardAvoidingViewEnabled: true,
        customStyles: { childContainer: { padding: 0 } },
      },
    );
    log(EVENTS.CUSTOM_TIP_CLICK);
  }

  const label = areChipsShown || isPaid ? texts.PAYMENT_BILL_TIP : texts.PAYMENT_BILL_RESTAURANT_TIP;
  const shown = enableTip ? `${RUPEE}${currencyFormat(amount)}` : tip ? `${RUPEE}${tip}` : '';
  return (
    <View>
      <View style={styles.row}>
        <Pressable
          testID="addTipPress"
          accessibilityRole={enableTip ? 'button' : undefined}
          disabled={!enableTip}
          hitSlop={10}
          onPress={toggleChips}
          style={styles.label}
        >
          {enableTip && !areChipsShown && <AddCircleOutlined />}
          <Text variant="body_B2_Med" color={COLORS.custom.orange}>
            {label}
          </Text>
        </Pressable>
        {enableTip && amount !== 0 && (
          <Pressable testID="clearTipClick" accessibilityRole="button" hitSlop={10} onPress={clear}>
            <Text variant="body_B3_Med" color={GREY}>
              {texts.PAYMENT_BILL_RESTAURANT_CLEAR_TIP}
            </Text>
          </Pressable>
        )}
        <Text testID="TIPPING_AMOUNT" variant="body_B2_Med" style={styles.amount}>
          {shown}
        </Text>
      </View>
      {enableTip && areChipsShown && (
        <Animated.View role="radiogroup" style={[styles.chips, { opacity }]}>
          {CART_BILL_TIP_VALUES.map(value => {
            const isSelected = typeof value === 'number' ? value === amount : isOther;
            return (
              <Pressable
                key={value}
                testID="tipSelected"
                accessibilityRole="radio"
                aria-checked={isSelected}
                onPress={() => choose(value, isSelected)}
                style={[styles.chip, isSelected && styles.chosen]}
              >
                <Text
                  variant="body_B2_Med"
                  color={isSelected ? COLORS.custom.brenzo_yelvo_primary : 'text_High_Emphasis'}
                >
                  {typeof value === 'number' ? `${RUPEE}${value}` : value}
                </Text>
              </Pressable>
            );
          })}
        </Animated.View>
      )}
    </View>
  );
}

const GREY = '#9A9B9E';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  amount: { marginLeft: 'auto' },
  chips: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 8 },
  chip: {
    width: '22.4%',
    alignItems: 'center',
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: COLORS.light.border_Secondary,
  },
  chosen: { borderColor: COLORS.custom.orange, backgroundColor: COLORS.light.primary_Sub },
});
