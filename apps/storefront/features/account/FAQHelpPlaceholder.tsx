import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { StyleSheet, View } from 'react-native';
import { CommonTile } from './components/CommonTile';

const LINE = 20;
const WIDTHS = [100, 213, 250, 96, 210, 120, 156, 78, 66];

/** The outline of a list of questions while it loads. */
export function FAQHelpPlaceholder() {
  const { value } = useTheme();
  const marginVertical = useSelectScreen({ lg: 32, default: 16 });

  return (
    <View
      aria-hidden
      style={[styles.list, { marginVertical, backgroundColor: value['color-background-primary'] }]}
    >
      {WIDTHS.map((width, index) => (
        <CommonTile
          key={width}
          isDividerPresent={index < WIDTHS.length - 1}
          iconPresent={false}
          canBeHovered={false}
        >
          <Shimmer width={width} height={LINE} style={styles.line} />
        </CommonTile>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { borderRadius: 16, overflow: 'hidden' },
  line: { marginVertical: 8 },
});
