import { WINDOW_HEIGHT } from '@fervola/shell/constants';
import { FlatList, StyleSheet, View } from 'react-native';
import { COLORS } from '../theme/colors';
import { type NavigationItem, VerticalNavigationItem } from './VerticalNavigationItem';

export type NavigationProps = {
  items?: readonly NavigationItem[];
  selectedItemID?: NavigationItem['id'] | null;
  onChangeSelectedItem?: (index: number, id: NavigationItem['id']) => void;
};

export function VerticalNavigationItemsList({
  items,
  selectedItemID,
  onChangeSelectedItem,
}: NavigationProps) {
  return (
    <View role="tablist" style={styles.list}>
      <FlatList
        data={items}
        keyExtractor={({ id }) => String(id)}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item: { id, ...item }, index }) => (
          <VerticalNavigationItem
            {...item}
            isSelected={selectedItemID === id}
            onClick={() => onChangeSelectedItem?.(index, id)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    width: '40%',
    maxHeight: 0.62 * WINDOW_HEIGHT,
    paddingTop: 25,
    alignItems: 'flex-start',
    borderRightWidth: 1,
    borderRightColor: COLORS.light.background_Secondary,
    backgroundColor: COLORS.light.background_Primary,
  },
});
