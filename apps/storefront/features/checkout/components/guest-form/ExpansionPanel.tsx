import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';

type Props = Omit<ViewProps, 'children'> & {
  /** Whether the panel starts collapsed. */
  collapsed?: boolean;
  title: string;
  subtitle?: string;
  children: ReactNode;
  onToggleExpand?: () => void;
  canCollapse?: boolean;
};

/** A titled part of a form that can be collapsed. `testID` is the header's. */
export function ExpansionPanel({
  collapsed = true,
  title,
  subtitle,
  children,
  testID,
  onToggleExpand,
  canCollapse = true,
  ...rest
}: Props) {
  const [isOpen, setOpen] = useState(!collapsed);
  const toggle = () => {
    onToggleExpand?.();
    setOpen(!isOpen);
  };
  return (
    <View {...rest}>
      <Pressable
        accessibilityRole={canCollapse ? 'button' : 'header'}
        aria-expanded={canCollapse ? isOpen : undefined}
        disabled={!canCollapse}
        onPress={toggle}
        testID={testID}
        style={styles.header}
      >
        <View style={styles.texts}>
          <Text category="b1" weight="bold" color="highest">
            {title}
          </Text>
          {subtitle ? (
            <Text category="b3" color="medium">
              {subtitle}
            </Text>
          ) : null}
        </View>
        {canCollapse && <SvgIcon icon={isOpen ? 'ChevronUp' : 'ChevronDown'} width={20} height={20} />}
      </Pressable>
      {isOpen && children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingBottom: SpacingValue['space-medium'] },
  texts: { flex: 1 },
});
