import { Input } from '@storefront/design/controls/Input';
import { textStyle } from '@storefront/design/text/textStyle';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { DEFAULT_VALUE } from './constants';
import { COPIES } from './copies';

type Props = { otpLength: number; onChange: (otp: string) => void; canAutoFocus?: boolean };

/** A box for each digit; typing moves on from box to box. */
export function OTPInput({ otpLength, onChange, canAutoFocus = true }: Props) {
  const { value } = useTheme();
  const [digits, setDigits] = useState<string[]>(() => Array(otpLength).fill(''));
  const boxes = useRef<(TextInputInstance | null)[]>([]);

  const enter = (place: number, text: string) => {
    // The digits of a pasted code fill the boxes that follow.
    const typed = text.replace(/\D/g, '').slice(0, otpLength - place);
    const next = digits.map((digit, at) => typed[at - place] ?? (at === place ? '' : digit));
    setDigits(next);
    onChange(next.join(''));
    if (typed) boxes.current[Math.min(place + typed.length, otpLength - 1)]?.focus();
    else if (!text) boxes.current[place - 1]?.focus();
  };

  const pressKey = (place: number, key: string) => {
    if (/^\d$/.test(key) && digits[place]) boxes.current[place + 1]?.focus();
    if (key === 'Backspace' && !digits[place]) boxes.current[place - 1]?.focus();
  };

  return (
    <View style={styles.row}>
      {digits.map((digit, place) => (
        <Input
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place
          key={place}
          ref={box => {
            boxes.current[place] = box;
          }}
          aria-label={`${COPIES.ENTER_OTP} ${place + 1}/${otpLength}`}
          keyboardType="decimal-pad"
          autoFocus={canAutoFocus && place === 0}
          maxLength={digit ? 1 : otpLength}
          caretHidden={digits.every(Boolean)}
          value={digit}
          onChangeText={text => enter(place, text)}
          onKeyPress={({ nativeEvent }) => pressKey(place, nativeEvent.key)}
          style={[styles.box, { borderColor: value[digit ? 'color-primary' : 'color-basic-alpha-15'] }]}
          textStyle={styles.digit}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: SpacingValue['space-xx-small'] },
  box: {
    flexBasis: 0,
    flexGrow: 1,
    maxWidth: DEFAULT_VALUE.OTP_BOX_SIZE,
    minHeight: DEFAULT_VALUE.OTP_BOX_SIZE,
    paddingHorizontal: 0,
  },
  digit: {
    ...textStyle('b1', 'bold'),
    fontSize: DEFAULT_VALUE.OTP_FONT_SIZE,
    lineHeight: 28,
    textAlign: 'center',
    paddingVertical: 10,
  },
});
