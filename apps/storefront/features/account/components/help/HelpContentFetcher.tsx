import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { useTheme } from '@storefront/design/theme/useTheme';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FAQHelpPlaceholder } from '../../FAQHelpPlaceholder';

type Props = { children: ReactNode };

/** Shows what reads the help or the questions once they are there. */
export const HelpContentFetcher = ({ children }: Props) => (
  <AsyncComponent fallback={FAQHelpPlaceholder}>
    <HelpContainer>{children}</HelpContainer>
  </AsyncComponent>
);

export function HelpContainer({ children }: Props) {
  const { value } = useTheme();
  const marginVertical = useSelectScreen({ lg: 32, default: 16 });
  return (
    <View style={[styles.box, { marginVertical, backgroundColor: value['color-background-primary'] }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexGrow: 1, borderRadius: 16, overflow: 'hidden' } });
