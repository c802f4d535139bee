import { Icon, IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { containerStyle?: StyleProp<ViewStyle>; discountText?: string | null };

const TAGS = { em: { tag: Text, props: { variant: 'body_B2_Bold', color: 'text_Highest_Emphasis' } } };

/** The savings, with a tick. */
export const SavingsChip = ({ containerStyle, discountText }: Props) => (
  <View style={[styles.row, containerStyle]}>
    <Icon type={IconType.tick} size={16} fillColor="primary" />
    {!!discountText && (
      <Text
        variant="body_B3_Reg"
        color="text_Med_Emphasis"
        allowParser
        parserDictionary={TAGS}
        style={styles.text}
      >
        {discountText}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
