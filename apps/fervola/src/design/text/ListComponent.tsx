import { Children, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../theme/colors';
import { commonStyles } from '../theme/commonStyles';
import { PlainText } from './PlainText';

type Props = {
  /** Numbers in place of dots. */
  isOrdered?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
  /** The items; texts between them get neither a number nor a dot. */
  children?: ReactNode;
};

export function ListComponent({ isOrdered, itemStyle, children }: Props) {
  let number = 0;
  return Children.map(Children.toArray(children), entry => {
    if (!entry) return null;
    if (!isValidElement(entry)) {
      return (
        <PlainText testID="unOrderedList" variant="body_B3_Reg" style={styles.text}>
          {entry}
        </PlainText>
      );
    }
    number += 1;
    return (
      <View style={[commonStyles.row, commonStyles.alignItemsCenter, styles.pl12, itemStyle]}>
        {isOrdered ? (
          <PlainText
            testID="orderedList"
            variant="body_B3_Reg"
            style={[commonStyles.alignSelfCenterFlexStart, styles.number, styles.text]}
          >
            {`${number}. `}
          </PlainText>
        ) : (
          <View
            testID="unOrderedList"
            style={[
              commonStyles.alignSelfCenterFlexStart,
              commonStyles.justifyContentFlexStart,
              styles.circle,
            ]}
          />
        )}
        <PlainText variant="body_B3_Reg" style={[styles.text, styles.item]}>
          {entry}
        </PlainText>
      </View>
    );
  });
}

const { text_Med_Emphasis } = COLORS.light;

const styles = StyleSheet.create({
  circle: {
    width: 5,
    height: 5,
    borderRadius: 5,
    backgroundColor: text_Med_Emphasis,
    marginTop: 5,
    marginRight: 8,
    borderWidth: 1,
  },
  pl12: { paddingLeft: 5, width: '95%' },
  text: { color: text_Med_Emphasis },
  number: { width: 20, flexShrink: 0 },
  item: { flexShrink: 1 },
});
