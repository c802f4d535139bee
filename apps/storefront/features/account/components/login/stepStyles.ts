import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { StyleSheet } from 'react-native';

/** For steps with a header, fields that scroll and a footer. */
export const stepStyles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  body: { flexShrink: 1, flexGrow: 1 },
  content: {
    gap: SpacingValue['space-medium'],
    paddingHorizontal: SpacingValue['space-medium'],
    paddingVertical: SpacingValue['space-x-large'],
  },
});
