import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FailureText } from '../components/login/FailureText';
import { SheetHeader } from './SheetHeader';

type Props = {
  onClose: () => void;
  children: ReactNode;
  /** The failure of the step's last try. */
  error: unknown;
  /** The step's button, with what belongs to it. */
  footer: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
};

/**
 * A step of the sheet on a phone. Long content scrolls; the cross, the failure and the button stay in sight.
 */
export const SheetStep = ({ onClose, children, error, footer, footerStyle }: Props) => (
  <View style={styles.step}>
    <SheetHeader onClose={onClose} />
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
      {children}
    </ScrollView>
    {!!error && (
      <View style={styles.failure}>
        <FailureText error={error} />
      </View>
    )}
    <SafeAreaView edges={['bottom']} style={footerStyle}>
      <View style={styles.footer}>{footer}</View>
    </SafeAreaView>
  </View>
);

const styles = StyleSheet.create({
  step: { flexShrink: 1 },
  body: {
    gap: SpacingValue['space-medium'],
    paddingHorizontal: SpacingValue['space-medium'],
    paddingVertical: SpacingValue['space-x-small'],
  },
  failure: { paddingTop: SpacingValue['space-x-small'], paddingHorizontal: SpacingValue['space-medium'] },
  footer: { gap: SpacingValue['space-medium'], padding: SpacingValue['space-medium'] },
});
