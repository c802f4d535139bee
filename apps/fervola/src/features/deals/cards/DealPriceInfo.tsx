import { Text } from '@fervola/design/text/Text';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { currencyFormat } from '@fervola/shell/utilities/currencyFormat';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DiscountTag } from './DiscountTag';
import { amountOf } from './logic/prepaidDeal';

type Props = {
  /** Beside a stepper the price stands in one line, otherwise in a column of its own. */
  hasAddButton?: boolean;
  displayFee?: string | null;
  strikeThroughFee?: string | null;
  discountText?: string | null;
  isSoldOut?: boolean | null;
  customStyle?: StyleProp<ViewStyle>;
};

/** What a deal costs, and what it cost before. */
export function DealPriceInfo({
  hasAddButton,
  displayFee,
  strikeThroughFee,
  discountText,
  isSoldOut,
  customStyle,
}: Props) {
  const { free, RUPEE_SYMBOL } = useUpdatedLocalization('COMMON');
  const inRupees = (fee: string) =>
    fee.includes(RUPEE_SYMBOL) ? fee : `${RUPEE_SYMBOL}${currencyFormat(amountOf(fee))}`;
  const isFree = (fee: string) => !fee.includes(RUPEE_SYMBOL) && amountOf(fee) <= 0;

  return (
    <View style={[hasAddButton ? styles.row : styles.column, customStyle]}>
      {!!displayFee && (
        <Text
          testID="display-fee"
          variant="body_B2_Med"
          color={isSoldOut ? 'text_Button_Disabled' : 'text_High_Emphasis'}
        >
          {isFree(displayFee) ? free : inRupees(displayFee)}
        </Text>
      )}
      {!!strikeThroughFee && (
        <Text
          testID="strike-through-fee"
          variant={hasAddButton ? 'body_B3_Reg' : 'captionText'}
          color="text_Low_Emphasis"
          style={styles.struck}
        >
          {inRupees(strikeThroughFee)}
        </Text>
      )}
      {hasAddButton && !!discountText && <DiscountTag text={discountText} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  column: { flexDirection: 'column-reverse', alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through' },
});
