import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

type Props = {
  title: string;
  subtitle?: string;
  /**
   * Whether the section can be folded. Otherwise it stays open, and its parent draws the line to the next
   * one.
   */
  isFoldable?: boolean;
  /** Called before the section folds or unfolds. */
  onPress?: () => void;
  /** The first part of the test ids inside. */
  testID?: string;
  children: ReactNode;
};

/** A titled part of the product page, open at first. */
export function Section({
  title,
  subtitle,
  isFoldable = true,
  onPress,
  testID = 'section',
  children,
}: Props) {
  const [isOpen, setIsOpen] = useState(true);
  const toggle = () => {
    onPress?.();
    setIsOpen(!isOpen);
  };
  return (
    <>
      <Pressable
        accessibilityRole={isFoldable ? 'button' : 'header'}
        aria-expanded={isFoldable ? isOpen : undefined}
        disabled={!isFoldable}
        hitSlop={16}
        onPress={toggle}
        style={styles.header}
        testID={`${testID}-pressable`}
      >
        <View style={styles.titles}>
          <Text category="subheader_S1_Bold" testID={`${testID}-title`}>
            {title}
          </Text>
          {subtitle && (
            <Text category="b2" color="medium">
              {subtitle}
            </Text>
          )}
        </View>
        {isFoldable && (
          <View testID={`${testID}-chevron`}>
            <SvgIcon
              icon={isOpen ? 'ChevronUp' : 'ChevronDown'}
              width={20}
              height={20}
              color="color-basic-75"
            />
          </View>
        )}
      </Pressable>
      {isOpen && children}
      {isFoldable && <Divider style={styles.divider} />}
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  titles: { flex: 1, gap: 2 },
  divider: { marginVertical: 24 },
});
