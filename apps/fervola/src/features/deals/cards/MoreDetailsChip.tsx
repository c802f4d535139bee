import { StyledInlineChip } from '@fervola/design/controls/StyledInlineChip';
import { Icon, IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = {
  onPress: () => void;
  isSoldOut?: boolean | null;
  moreDetailChipStyle?: StyleProp<ViewStyle>;
};

export function MoreDetailsChip({ onPress, isSoldOut, moreDetailChipStyle }: Props) {
  const { more_details } = useUpdatedLocalization('COMMON');
  const color = isSoldOut ? 'text_Button_Disabled' : 'text_Med_Emphasis';
  return (
    <StyledInlineChip testID="tnc-chip" onPress={onPress} style={[styles.chip, moreDetailChipStyle]}>
      <Text testID="tnc-text" variant="body_B3_Med" color={color}>
        {more_details}
      </Text>
      <Icon type={IconType.chevronRight} size={12} fillColor={color} />
    </StyledInlineChip>
  );
}

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, marginTop: 12 },
});
