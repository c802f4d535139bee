import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import type { ThemeColor } from '@storefront/design/theme/colorOf';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

type Props = {
  title: string;
  description?: string;
  children?: ReactNode;
  titleTextColor?: ThemeColor;
  isDividerPresent?: boolean;
  /** Whether the tile starts expanded. */
  isExpanded?: boolean;
  testID?: string;
  iconTestID?: string;
  analyticsEvent: string;
  /** The tile's place in the list. */
  index: number;
};

/** A titled block of a store's page that can be folded. */
export function ExpansionTile({
  title,
  description,
  children,
  titleTextColor = 'color-basic-75',
  isDividerPresent,
  isExpanded = true,
  testID,
  iconTestID,
  analyticsEvent,
  index,
}: Props) {
  const isDesktop = useIsDesktop();
  const [isOpen, setIsOpen] = useState(isExpanded);
  const event = { category: analyticsEvent, context: `isExpanded: ${isOpen}` };
  const toggle = () => {
    Analytics.clickEvent(event);
    setIsOpen(!isOpen);
  };

  return (
    <InView onChange={isInView => isInView && Analytics.impressionEvent(event)} testID={testID}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={[styles.header, index > 0 && styles.below]}
      >
        <Text category="b1" weight="bold" color={titleTextColor} style={styles.title}>
          {title}
        </Text>
        <View testID={iconTestID}>
          <SvgIcon icon={isOpen ? 'ChevronUp' : 'ChevronDown'} width={24} height={24} />
        </View>
      </Pressable>
      {isOpen && (
        <View style={[styles.body, isDesktop && styles.row]}>
          {description ? (
            <Text category="b2" color="color-basic-60" style={isDesktop && styles.beside}>
              {description}
            </Text>
          ) : null}
          {children}
        </View>
      )}
      {isDividerPresent && <Divider />}
    </InView>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  below: { marginTop: 4 },
  title: { flex: 1 },
  body: { gap: 8, paddingBottom: 16 },
  row: { flexDirection: 'row' },
  beside: { width: '80%' },
});
