import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useStepInset } from './useStepInset';

type Props = { children: ReactNode };

/** What stays in reach at the bottom of a step: its failure and its button. */
export const AuthFooter = ({ children }: Props) => (
  <SafeAreaView edges={['bottom']}>
    <View style={[styles.content, { padding: useStepInset(), paddingTop: SpacingValue['space-small'] }]}>
      {children}
    </View>
  </SafeAreaView>
);

const styles = StyleSheet.create({ content: { gap: SpacingValue['space-small'] } });
