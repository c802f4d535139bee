import { useTheme } from '@storefront/design/theme/useTheme';
import type { StoreSummary } from '@storefront/features/home/widgets/store/storeSummary';
import type { WidgetRecord } from '@storefront/features/home/widgets/widgetRecord';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export type StoreRow = WidgetRecord<StoreSummary>;

/** A page that lists stores. */
export function StoreRowList(props: Omit<ComponentProps<typeof IOFlatList<StoreRow>>, 'keyExtractor'>) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const ground = value['color-background-primary'];
  return (
    <>
      <FocusAwareStatusBar translucent backgroundColor={ground} barStyle="dark-content" />
      <IOFlatList
        {...props}
        keyExtractor={({ id }) => id}
        ItemSeparatorComponent={Gap}
        style={{ backgroundColor: ground }}
        contentContainerStyle={{ paddingTop: GAP, paddingBottom: bottom + 32 }}
      />
    </>
  );
}

const GAP = 24;
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: GAP } });
