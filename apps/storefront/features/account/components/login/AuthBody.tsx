import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useStepInset } from './useStepInset';

type Props = { children: ReactNode };

/** The part of a step between its header and its footer. */
export const AuthBody = ({ children }: Props) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={[styles.content, { paddingHorizontal: useStepInset() }]}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { gap: SpacingValue['space-medium'], paddingVertical: SpacingValue['space-x-large'] },
});
