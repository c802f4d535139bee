import { LABEL_ICON_TEXT } from '@fervola/shell/constants';
import { cloneElement, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import type { TextVariant } from '../text/variants';
import type { Option } from './Option';

/** Given to the element that a caller draws in every row. */
export type LeftComponent = ReactElement<{ item?: Option; isSelected?: boolean }>;

type Props = {
  label: string;
  item?: Option;
  isSelected: boolean;
  variant?: TextVariant;
  leftComponent?: LeftComponent;
  numberOfLines?: number;
};

export const hasIconWord = (label?: string | null) => !!label?.includes(LABEL_ICON_TEXT);

/** The label after the caller's element; around it where the label has a placeholder for the icon. */
export function OptionLabel({
  label,
  item,
  isSelected,
  variant = isSelected ? 'subheader_S1_Bold' : 'subheader_S1_Reg',
  leftComponent,
  numberOfLines,
}: Props) {
  const color = isSelected ? 'text_High_Emphasis' : 'text_Med_Emphasis';
  const icon = (key?: number) => leftComponent && cloneElement(leftComponent, { key, item, isSelected });
  const text = (words: string, key?: number) => (
    <Text key={key} variant={variant} color={color} numberOfLines={numberOfLines}>
      {words}
    </Text>
  );

  if (!hasIconWord(label)) {
    return (
      <>
        {icon()}
        <View style={styles.label}>{text(label)}</View>
      </>
    );
  }
  return (
    <View style={[styles.label, styles.words]}>
      {label.split(' ').map((word, index) => (word === LABEL_ICON_TEXT ? icon(index) : text(word, index)))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Letters sit low in their line; the space under them aligns them with the mark.
  label: { flexShrink: 1, marginLeft: 8, paddingBottom: 2 },
  words: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
});
