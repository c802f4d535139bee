import { TouchableComponent } from '@storefront/design/controls/TouchableComponent';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  children: ReactNode;
  /** Without a handler the row can't be pressed. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  isDividerPresent?: boolean;
  iconPresent?: boolean;
  canBeHovered?: boolean;
};

const PADDING = {
  lg: { paddingHorizontal: 24, paddingVertical: 28 },
  default: { paddingHorizontal: 16, paddingVertical: 18 },
};

/** A row that leads to another page. */
export function CommonTile({
  children,
  onPress,
  style,
  isDividerPresent = true,
  iconPresent = true,
  canBeHovered = true,
}: Props) {
  const { value } = useTheme();
  const padding = useSelectScreen(PADDING);
  const [isHovered, setIsHovered] = useState(false);
  const ground = isHovered && canBeHovered ? 'color-basic-alpha-5' : 'color-background-primary';

  return (
    <>
      <TouchableComponent
        disabled={!onPress}
        onPress={onPress}
        onHoverIn={() => setIsHovered(true)}
        onHoverOut={() => setIsHovered(false)}
        style={[styles.row, padding, { backgroundColor: value[ground] }, style]}
      >
        <View style={styles.content}>{children}</View>
        {iconPresent && <SvgIcon icon="ChevronRight" width={12} height={12} color="color-basic-60" />}
      </TouchableComponent>
      {isDividerPresent && <Divider />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  content: { flex: 1 },
});
