import { TouchableComponent } from '@storefront/design/controls/TouchableComponent';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Text } from '@storefront/design/text/Text';
import type { ThemeColor } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  title: string;
  description?: string;
  /** Shown with the description. */
  children?: ReactNode;
  titleTextColor?: ThemeColor;
  isDividerPresent?: boolean;
  /** Whether the answer shows at first. */
  isExpanded?: boolean;
};

const CHEVRON = 24;

/** A question whose answer a press shows and hides. */
export function ExpansionTile({
  title,
  description,
  children,
  titleTextColor = 'color-basic-75',
  isDividerPresent,
  isExpanded = false,
}: Props) {
  const { value } = useTheme();
  const isWide = useScreenSize() === ScreenSize.Large;
  const [isOpen, setIsOpen] = useState(isExpanded);
  const padding = isWide ? 24 : 16;

  return (
    <View
      style={[styles.tile, { borderBottomColor: isDividerPresent ? value['color-basic-15'] : 'transparent' }]}
    >
      <TouchableComponent
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.title, { padding }]}
      >
        <Text weight="medium" color={titleTextColor} style={styles.text}>
          {title}
        </Text>
        <SvgIcon icon={isOpen ? 'ChevronUp' : 'ChevronDown'} width={CHEVRON} height={CHEVRON} />
      </TouchableComponent>
      {isOpen && (description || children) && (
        <View style={[isWide ? styles.wide : styles.narrow, { padding, paddingTop: 0 }]}>
          {description ? (
            <Text category="b2" style={isWide && styles.beside}>
              {description}
            </Text>
          ) : null}
          {children}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { borderBottomWidth: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  wide: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  narrow: { alignItems: 'flex-start', gap: 16 },
  beside: { width: '80%' },
});
