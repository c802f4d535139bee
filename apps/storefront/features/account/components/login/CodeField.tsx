import { Input } from '@storefront/design/controls/Input';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInputInstance, useWindowDimensions, View } from 'react-native';
import { OTP_LENGTH } from '../../login-sheet/constants';
import { COPIES } from '../../login-sheet/copies';

type Props = { code: string; onChangeText: (text: string) => void };

const DIGIT_WIDTH = 15;
const GAP = SpacingValue['space-small'];
const PLACES = Array.from({ length: OTP_LENGTH }, (_, place) => place);

/** Shows the code digit by digit, under one invisible field that the phone can fill by itself. */
export function CodeField({ code, onChangeText }: Props) {
  const field = useRef<TextInputInstance>(null);
  const { fontScale } = useWindowDimensions();

  // A screen that slides in may lose the focus that it mounts with.
  useEffect(() => {
    const frame = requestAnimationFrame(() => field.current?.focus());
    return () => cancelAnimationFrame(frame);
  }, []);

  return (
    <View style={styles.box}>
      <View
        style={[styles.cells, { gap: GAP * fontScale }]}
        aria-hidden
        importantForAccessibility="no-hide-descendants"
      >
        {PLACES.map(place => (
          <Text
            key={place}
            color="highest"
            style={[styles.digit, styles.cell, { width: DIGIT_WIDTH * fontScale }]}
          >
            {code[place] ?? '-'}
          </Text>
        ))}
      </View>
      <Input
        ref={field}
        testID="input-otp"
        aria-label={COPIES.ENTER_OTP}
        autoFocus
        keyboardType="phone-pad"
        textContentType="oneTimeCode"
        autoComplete={isPlatform('web') ? 'one-time-code' : 'sms-otp'}
        caretHidden={code.length === OTP_LENGTH}
        value={code}
        onChangeText={onChangeText}
        style={styles.field}
        textStyle={[styles.digit, styles.typed]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  cells: { position: 'absolute', flexDirection: 'row' },
  digit: { fontSize: 24, lineHeight: 28, fontVariant: ['tabular-nums'], letterSpacing: 0 },
  cell: { textAlign: 'center' },
  field: { paddingHorizontal: 0, borderColor: 'transparent', backgroundColor: 'transparent' },
  typed: { color: 'transparent', letterSpacing: GAP },
});
