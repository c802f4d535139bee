import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LABELS } from './copies';

type Props = {
  /** The selected time as text, once it is complete. */
  slotText?: string;
  /** Why the selected time isn't possible. */
  error?: string;
  onProceed: () => void;
};

export function SlotFormFooter({ slotText, error, onProceed }: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const tint = value[error ? 'color-critical-25' : 'color-primary-25'];
  return (
    <View style={[styles.footer, { paddingBottom: SpacingValue['space-medium'] + bottom }]}>
      {(error || slotText) && (
        <View collapsable={false} aria-live="polite" style={[styles.line, { backgroundColor: tint }]}>
          <Text category="b2" color={error ? 'critical' : 'high'}>
            {error ?? `Selected slot : ${slotText}`}
          </Text>
        </View>
      )}
      <Button size="large" disabled={!slotText || !!error} onPress={onProceed}>
        {LABELS.PROCEED}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 12, paddingHorizontal: 16, paddingTop: 8 },
  line: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8 },
});
