import { LABEL_ICON_TEXT } from '@fervola/shell/constants';
import { isAndroid } from '@fervola/shell/platformFlags';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Icon, IconType } from '../Icon';
import { Text } from '../text/Text';
import { COLORS } from '../theme/colors';
import { lightenColor } from '../utilities/lightenColor';
import { chipStyles } from './chipStyles';
import { hasIconWord } from './OptionLabel';
import { type InlineChipStyle, StyledInlineChip } from './StyledInlineChip';

type Props = {
  /** A word "<icon>" marks the place of `leftIcon`. */
  label: string;
  isSelected?: boolean;
  onPress?: (label: string) => void;
  leftIcon?: ReactNode;
  customStyle?: InlineChipStyle | null;
  /** No close mark while selected. */
  isBaseChip?: boolean;
  /** The chip is a tab in a row of which one is always selected. */
  isTab?: boolean;
  customTextStyle?: StyleProp<TextStyle>;
  testID?: string;
};

const LABEL_COLOR = lightenColor(COLORS.custom.lighter_grey, 25);

/** A chip that a press switches on and off; the caller keeps its state. */
export function InlineChip({
  label,
  isSelected = false,
  onPress,
  leftIcon,
  customStyle,
  isBaseChip = false,
  isTab = false,
  customTextStyle,
  testID = 'inline-chip',
}: Props) {
  const isAroundIcon = hasIconWord(label);
  const variant = isSelected ? 'body_B1_Med' : 'body_B2_Med';
  const textColor = isSelected ? customStyle?.selectedTextColor : customStyle?.unselectedTextColor;

  const drawWord = (word: string, index: number, words: string[]) => {
    const place = placeOf(word, words);
    if (word !== LABEL_ICON_TEXT) {
      return (
        <Text key={index} variant={variant} style={[chipStyles.label, place]}>
          {word}
        </Text>
      );
    }
    return leftIcon ? (
      <View key={index} style={[styles.iconWord, place]}>
        {leftIcon}
      </View>
    ) : null;
  };

  return (
    <StyledInlineChip
      testID={testID}
      {...(isTab
        ? { accessibilityRole: 'tab', 'aria-selected': isSelected }
        : { accessibilityRole: 'checkbox', 'aria-checked': isSelected })}
      isSelected={isSelected}
      customStyle={customStyle}
      onPress={() => onPress?.(label)}
    >
      {isAroundIcon ? (
        label.split(' ').map(drawWord)
      ) : (
        <>
          {leftIcon ? <View style={styles.leftIcon}>{leftIcon}</View> : null}
          <Text
            variant={customStyle?.textVariant ?? variant}
            numberOfLines={1}
            style={[chipStyles.label, customTextStyle, { color: textColor || LABEL_COLOR }]}
          >
            {label}
          </Text>
        </>
      )}
      {isSelected && (isAroundIcon || !isBaseChip) && (
        <Icon type={IconType.close} size={12} styles={styles.close} />
      )}
    </StyledInlineChip>
  );
}

/** When a word occurs twice, its first place counts. */
function placeOf(word: string, words: string[]) {
  const index = words.indexOf(word);
  if (index === 0) return styles.start;
  return index === words.length - 1 ? styles.end : styles.mid;
}

const styles = StyleSheet.create({
  leftIcon: { marginRight: 8 },
  close: { marginLeft: 8 },
  iconWord: { marginBottom: isAndroid ? 2 : 1 },
  start: { paddingRight: 2 },
  mid: { paddingHorizontal: 2 },
  end: { paddingLeft: 2 },
});
