import { useContainerStyle } from '@storefront/design/layout/useContainerStyle';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const LARGE_ONLY = { lg: false, default: true };

/** The cart's page: a scrolling column on large screens, otherwise the whole screen. */
export function CartPageContainer({ children }: { children: ReactNode }) {
  const { value } = useTheme();
  const column = useContainerStyle({ disableGutters: LARGE_ONLY });
  const ground = { backgroundColor: value.background_Secondary };
  return useIsDesktop() ? (
    <IOScrollView style={ground} contentContainerStyle={[column, styles.large]}>
      {children}
    </IOScrollView>
  ) : (
    <View style={[styles.page, ground]}>{children}</View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, large: { paddingVertical: 16 } });
