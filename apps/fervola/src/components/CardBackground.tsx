import { COLORS } from '@fervola/design/theme/colors';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Separator } from './Separator';

type Props = {
  upperComponent?: ReactNode;
  lowerComponent?: ReactNode;
  isSideSegmentVisible?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  lowerCustomStyle?: StyleProp<ViewStyle>;
};

/** A card like a ticket, in two parts when there is something for the lower one. */
export const CardBackground = ({
  upperComponent,
  lowerComponent,
  isSideSegmentVisible,
  customStyle,
  lowerCustomStyle,
}: Props) => (
  <View testID="cardBackgroundContainerId" style={[styles.card, customStyle]}>
    <View style={[styles.upper, !lowerComponent && styles.alone]}>{upperComponent}</View>
    {!!lowerComponent && <Separator isSideSegmentVisible={isSideSegmentVisible} />}
    <View style={[styles.lower, lowerCustomStyle]}>{lowerComponent}</View>
  </View>
);

const { background_Primary } = COLORS.light;
const part = { borderWidth: 1, borderColor: COLORS.custom.grey5, backgroundColor: background_Primary };

const styles = StyleSheet.create({
  card: { marginHorizontal: 24, marginVertical: 20, borderRadius: 20, backgroundColor: background_Primary },
  upper: {
    ...part,
    width: '100%',
    borderBottomWidth: 0,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  alone: { marginBottom: '4%' },
  lower: {
    ...part,
    alignItems: 'center',
    borderTopWidth: 0,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
  },
});
