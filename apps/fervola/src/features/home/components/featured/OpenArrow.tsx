import { IconButton } from '@fervola/components/IconButton';
import { IconType } from '@fervola/design/Icon';
import { COLORS } from '@fervola/design/theme/colors';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = { name?: string | null; onPress: () => void; style?: StyleProp<ViewStyle> };

/** An arrow on a picture, which opens the restaurant as a press on the whole card does. */
export const OpenArrow = ({ name, onPress, style }: Props) => (
  <IconButton
    type={IconType.arrowFront}
    size={12}
    fillColor="background_Primary"
    accessibilityLabel={`Open ${name ?? 'restaurant'}`}
    handlePress={onPress}
    customStyle={[styles.arrow, style]}
  />
);

const styles = StyleSheet.create({
  arrow: { width: 24, height: 24, borderRadius: 12, borderWidth: 1, borderColor: COLORS.custom.white },
});
