import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { COLORS } from '@fervola/design/theme/colors';
import { SCREEN_WIDTH } from '@fervola/shell/constants';
import { StyleSheet } from 'react-native';

const { separatorColour, white } = COLORS.custom;

/** The fading line after a widget's title; shorter where a link follows. */
export const TitleSeparator = ({ showMore = false }: { showMore?: boolean | null }) => (
  <LinearGradient
    testID="title-separator-container"
    colors={[separatorColour, white]}
    gradientType={GradientVariant.horizontal}
    style={[styles.line, { maxWidth: SCREEN_WIDTH * (showMore ? 0.25 : 0.4) }]}
  />
);

const styles = StyleSheet.create({ line: { flex: 1, height: 1, marginLeft: 6 } });
