import { Container } from '@storefront/design/layout/Container';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = { children: ReactNode };

/** The frame of the account's pages: a column that scrolls. */
export function AccountPage({ children }: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor: value['color-background-secondary'] }}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
    >
      <Container style={styles.content}>{children}</Container>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
