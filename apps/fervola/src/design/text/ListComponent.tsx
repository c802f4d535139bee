import { Children, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../theme/colors';
import { commonStyles } from '../theme/commonStyles';
import { ListItem } from './ListItem';
import { Text } from './Text';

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
        <ListItem testID="unOrderedList" variant="body_B3_Reg" style={styles.text}>
          {entry}
        </ListItem>
      );
    }
    number += 1;
    return (
      <View style={[commonStyles.row, commonStyles.alignItemsCenter, styles.pl12, itemStyle]}>
        {isOrdered ? (
          <Text
            testID="orderedList"
            variant="body_B3_Reg"
            style={[commonStyles.alignSelfCenterFlexStart, styles.number, styles.text]}
          >
            {`${number}. `}
          </Text>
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
        <ListItem variant="body_B3_Reg" style={styles.text}>
          {entry}
        </ListItem>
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
  number: { width: 20 },
});
