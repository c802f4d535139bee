import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';

/** Finished steps in a column, joined by a line. */
export function ListWithIcon({ list }: { list: readonly string[] }) {
  const { value } = useTheme();
  const surface = value['color-background-primary'];
  return list.map((entry, index) => {
    const isLast = index === list.length - 1;
    return (
      <View
        key={entry}
        style={[
          styles.row,
          !isLast && styles.joined,
          { borderLeftColor: isLast ? surface : value['color-basic-15'] },
        ]}
      >
        <View style={[styles.mark, { backgroundColor: surface }]}>
          <SvgIcon icon="TickFilled" width={20} height={20} color="color-positive-400" />
        </View>
        <Text category="b2" style={styles.text}>
          {entry}
        </Text>
      </View>
    );
  });
}

const MARK = 20;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderLeftWidth: 2, marginLeft: MARK / 2 - 1 },
  joined: { paddingBottom: 20 },
  mark: { width: MARK, height: MARK, borderRadius: MARK / 2, marginLeft: -(MARK / 2) - 1 },
  text: { flex: 1, marginLeft: 12 },
});
