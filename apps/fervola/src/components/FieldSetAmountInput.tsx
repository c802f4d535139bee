import { IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { FONT_CONSTANTS, SCREEN_HEIGHT } from '@fervola/shell/constants';
import { isAndroid } from '@fervola/shell/platformFlags';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { Button } from '@foundation/buttons/Button';
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from './IconButton';
import { TextInput } from './TextInput';

type Props = {
  ref?: ComponentProps<typeof TextInput>['ref'];
  label?: string;
  initialValue?: number | null;
  /** Together with `maxAmount`, the limits of the amount. */
  minAmount?: number | null;
  maxAmount?: number | null;
  onChange?: (amount: number) => void;
  onSubmit?: (amount: number) => void;
  submitLabel?: string;
  screenName?: string;
  /** A note below the amount. */
  redeemCharges?: { text?: string | null; color?: string | null } | null;
};

/**
 * Whole rupees only: drops what follows a decimal point, and every other sign that is no digit. The point stays,
 * so that what is typed next follows it, too.
 */
const rupeesOf = (text: string) => text.replace(/[^\d.]/g, '').replace(/\..*/, '.');

const amountOf = (typed: string) => Number.parseInt(typed, 10) || 0;

const withoutCommas = (text: string) => text.replace(/,/g, '');

/** Commas as in India: 12,34,567. */
const grouped = (typed: string) => typed.replace(/(\d)(?=(\d\d)+\d\b)/g, '$1,');

/**
 * The caret's position with `following` signs after it, not counting commas; before a comma, so that the next
 * backspace deletes a digit.
 */
function caretIn(text: string, following: number) {
  let at = text.length;
  for (let left = following; left > 0 && at > 0; at--) if (text[at - 1] !== ',') left--;
  return text[at - 1] === ',' ? at - 1 : at;
}

/** Takes an amount in rupees, for a bill or a tip. */
export function FieldSetAmountInput({
  ref,
  label,
  initialValue,
  minAmount,
  maxAmount,
  onChange,
  onSubmit,
  submitLabel,
  screenName,
  redeemCharges,
}: Props) {
  const { value_should_be_in_range: rangeText } = useUpdatedLocalization('COMMON');
  const [typed, setTyped] = useState(() => (initialValue && initialValue > 0 ? String(initialValue) : ''));
  const [isTouched, setIsTouched] = useState(false);
  const amount = amountOf(typed);
  const isOutOfRange =
    isTouched && !!typed && !!minAmount && !!maxAmount && (amount > maxAmount || amount < minAmount);
  const canSubmit = amount !== 0 && !isOutOfRange;

  /** The number of signs after the caret without commas, which an edit before them may move. */
  const following = useRef(0);
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  // The caret is set for one drawing only, so that the diner can move it.
  useEffect(() => {
    if (selection) setSelection(undefined);
  }, [selection]);

  function keepCaret(next: string) {
    while (following.current && !next.endsWith(typed.slice(-following.current))) following.current--;
    if (!following.current) return;
    const start = caretIn(grouped(next), following.current);
    setSelection({ start, end: start });
  }

  function edit(text: string) {
    const next = rupeesOf(text);
    if (next.startsWith('0')) return keepCaret(typed);
    keepCaret(next);
    setIsTouched(true);
    setTyped(next);
    onChange?.(amountOf(next));
  }

  return (
    <View>
      <View style={styles.frame}>
        <View style={styles.label}>
          <Text testID="AMOUNT_FIELD_SET_LABEL" variant="body_B3_Reg" style={styles.orange}>
            {label}
          </Text>
        </View>
        <View style={styles.row}>
          {!!typed && (
            <Text testID="AMOUNT_FIELD_SET_CURRENCY" variant="body_B1_Bold">
              {STRING_LABELS.INR_CURRENCY_SYMBOL}
            </Text>
          )}
          <TextInput
            ref={ref}
            testID="AMOUNT_FIELD_SET_INPUT"
            accessibilityLabel={label}
            value={grouped(typed)}
            onChangeText={edit}
            selection={selection}
            onSelectionChange={({ nativeEvent }) => {
              following.current = withoutCommas(grouped(typed).slice(nativeEvent.selection.end)).length;
            }}
            autoFocus
            keyboardType="number-pad"
            returnKeyType="done"
            underlineColorAndroid="transparent"
            onSubmitEditing={() => {
              if (canSubmit) onSubmit?.(amount);
              logNRCustomFervolaEvent('FieldSetAmountInputDoneClicked', String(amount || '-'));
            }}
            onBlur={() => {
              if (!amount || !screenName) return;
              logClickEvent(EVENTS.BILL_AMOUNT_INPUT, { screen: screenName, context: String(amount) });
            }}
            style={[styles.input, !!typed && styles.afterCurrency]}
          />
          {!!typed && (
            <IconButton
              type={IconType.clearLight}
              size={16}
              accessibilityLabel="Clear"
              handlePress={() => setTyped('')}
            />
          )}
        </View>
        {!!redeemCharges?.text && (
          <Text
            variant="body_B2_Reg"
            color={redeemCharges.color || 'text_Med_Emphasis'}
            style={styles.centred}
          >
            {redeemCharges.text}
          </Text>
        )}
      </View>
      <Text variant="body_B3_Reg" color="negative" accessibilityLiveRegion="polite">
        {isOutOfRange ? `${rangeText} ${minAmount}-${maxAmount}` : ' '}
      </Text>
      {onSubmit && !!submitLabel && (
        <Button
          variant="primary"
          buttonSize="medium"
          isDisabled={!canSubmit}
          onPress={() => onSubmit(amount)}
          style={[styles.submit, !canSubmit && styles.waiting]}
        >
          <Text testID="AMOUNT_FIELD_SET_SUBMIT_LABEL" variant="subheader_S1_Bold" color="background_Primary">
            {submitLabel}
          </Text>
        </Button>
      )}
    </View>
  );
}

const { light, custom } = COLORS;

const styles = StyleSheet.create({
  frame: {
    borderWidth: 1.5,
    borderColor: custom.orange,
    borderRadius: 8,
    paddingHorizontal: 17,
    paddingVertical: isAndroid || SCREEN_HEIGHT <= 700 ? 12 : 18,
    backgroundColor: light.background_Primary,
    boxShadow: '0px 2px 8px rgba(0,0,0,0.08)',
  },
  label: {
    position: 'absolute',
    top: -9,
    left: 13,
    paddingHorizontal: 4,
    backgroundColor: light.background_Primary,
  },
  orange: { color: custom.orange },
  row: { flexDirection: 'row', alignItems: 'center' },
  input: {
    width: '80%',
    flexGrow: 1,
    fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BOLD,
    fontSize: 16,
    letterSpacing: -0.3,
    color: light.text_High_Emphasis,
  },
  afterCurrency: { marginLeft: 10 },
  centred: { textAlign: 'center' },
  submit: { width: '100%', marginTop: 10, borderRadius: 15, backgroundColor: custom.orange },
  waiting: { opacity: 0.5 },
});
