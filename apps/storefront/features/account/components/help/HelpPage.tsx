import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ReactNode, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { FAQHelpPlaceholder } from '../../FAQHelpPlaceholder';
import { AccountPage } from '../AccountPage';

type Props = { children: ReactNode };

/** A page of the help or the questions; grey bars stand for its rows until they have loaded. */
export function HelpPage({ children }: Props) {
  const { value } = useTheme();
  const marginVertical = useSelectScreen({ lg: 32, default: 16 });
  return (
    <AccountPage>
      <Suspense fallback={<FAQHelpPlaceholder />}>
        <View style={[styles.box, { marginVertical, backgroundColor: value['color-background-primary'] }]}>
          {children}
        </View>
      </Suspense>
    </AccountPage>
  );
}

const styles = StyleSheet.create({ box: { flexGrow: 1, borderRadius: 16, overflow: 'hidden' } });
