import { Icon, IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import type { TextVariant } from '@fervola/design/text/variants';
import { COLORS } from '@fervola/design/theme/colors';
import type { ReactNode } from 'react';
import { type ColorValue, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  title?: string | null;
  isExpanded: boolean;
  setIsExpanded: (isExpanded: boolean) => void;
  logEvent?: () => void;
  listComponent: ReactNode;
  styleObj?: StyleProp<ViewStyle>;
  backgroundColor?: ColorValue;
  titleTextVariant?: TextVariant;
  accordionListBodyStyle?: StyleProp<ViewStyle>;
  chevronStyle?: StyleProp<ViewStyle>;
};

/** A section that a press on its title opens and closes; the caller keeps which it is. */
export function Accordion({
  title,
  isExpanded,
  setIsExpanded,
  logEvent,
  listComponent,
  styleObj,
  backgroundColor = COLORS.custom.shadow_grey,
  titleTextVariant = 'header_H5',
  accordionListBodyStyle,
  chevronStyle,
}: Props) {
  function toggle() {
    logEvent?.();
    setIsExpanded(!isExpanded);
  }

  return (
    <View style={[styleObj, { backgroundColor }]}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={toggle}
        style={[styles.title, isExpanded && styles.open]}
      >
        <Text variant={titleTextVariant} color="text_High_Emphasis" style={styles.words}>
          {title}
        </Text>
        <View testID="arrowButton" style={chevronStyle}>
          <Icon type={isExpanded ? IconType.chevronUp : IconType.chevronDown} size={12} />
        </View>
      </Pressable>
      {isExpanded && <View style={[styles.body, accordionListBodyStyle]}>{listComponent}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 10 },
  open: { paddingBottom: 5 },
  words: { flexShrink: 1 },
  body: { backgroundColor: COLORS.custom.fade_grey },
});
