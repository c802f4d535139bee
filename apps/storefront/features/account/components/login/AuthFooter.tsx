import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FailureText } from './FailureText';
import { useStepInset } from './useStepInset';

type Props = {
  /** The failure of the step's last try. */
  error: unknown;
  loading: boolean;
  /** A required field is still empty. */
  disabled: boolean;
  onPress: () => void;
  /** The button's label. */
  children: string;
};

/** The bottom of a step, always in reach: its failure and its button. */
export const AuthFooter = ({ error, loading, disabled, onPress, children }: Props) => (
  <SafeAreaView edges={['bottom']}>
    <View style={[styles.content, { padding: useStepInset(), paddingTop: SpacingValue['space-small'] }]}>
      <FailureText error={error} />
      <ActionButton
        size="large"
        disableElevation
        loading={loading}
        disabled={loading || disabled}
        onPress={onPress}
      >
        {children}
      </ActionButton>
    </View>
  </SafeAreaView>
);

const styles = StyleSheet.create({ content: { gap: SpacingValue['space-small'] } });
