import { IconButton } from '@fervola/components/IconButton';
import { IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { goBack } from '@fervola/shell/navigation';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { title?: string | null; subTitle?: string | null; customContainerStyle?: StyleProp<ViewStyle> };

/** The head of a deal's cart: the back button, and whose table or ticket it is. */
export const DealCartReviewHeader = ({ title, subTitle, customContainerStyle }: Props) => (
  <View style={[styles.row, customContainerStyle]}>
    <IconButton type={IconType.arrowBack} size={20} accessibilityLabel="Back" handlePress={goBack} />
    <View style={styles.texts}>
      {!!title && (
        <Text variant="body_B1_Bold" accessibilityRole="header" numberOfLines={1}>
          {title}
        </Text>
      )}
      {!!subTitle && (
        <Text variant="body_B3_Reg" color="text_Med_Emphasis" numberOfLines={1}>
          {subTitle}
        </Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
  texts: { flex: 1 },
});
