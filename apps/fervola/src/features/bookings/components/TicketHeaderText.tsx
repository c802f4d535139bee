import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { isPrePaid } from '@fervola/shell/deals/categories';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  title?: string | null;
  subtitle?: string | null;
  header?: { title?: string | null; titleColor?: string | null; showSeparator?: boolean | null } | null;
  dealCategory: string;
  style?: StyleProp<ViewStyle>;
};

/** The top of a ticket without a code. */
export const TicketHeaderText = ({ title, subtitle, header, dealCategory, style }: Props) => (
  <View style={[styles.column, style]}>
    {header &&
      (header.title ? (
        <Text variant="body_B2_Med" color={header.titleColor ?? undefined} style={styles.header}>
          {header.title}
        </Text>
      ) : (
        <View style={styles.noHeader} />
      ))}
    {header?.showSeparator && <View style={styles.separator} />}
    <Text variant="body_B2_Med" textAlign="center" style={!isPrePaid(dealCategory) && styles.title}>
      {title}
    </Text>
    {!!subtitle && (
      <Text variant="body_B3_Reg" textAlign="center" style={styles.subtitle}>
        {subtitle}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  header: { marginTop: 10 },
  noHeader: { height: 5 },
  separator: { width: 140, height: 1, marginVertical: 12, backgroundColor: COLORS.light.border_Secondary },
  title: { marginBottom: 10, color: COLORS.light.text_High_Emphasis, fontWeight: '500' },
  subtitle: { marginHorizontal: scaleSize(70), fontSize: 13 },
});
