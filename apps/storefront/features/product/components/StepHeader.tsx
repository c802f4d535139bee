import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useLeaveScreen } from '@storefront/navigation/useLeaveScreen';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

type Props = { title: string; subtitle?: string };

/** The header of a step towards the cart: the back button, and what the step is for. */
export function StepHeader({ title, subtitle }: Props) {
  const leave = useLeaveScreen();
  // Limited in width, as a stack's header grows with its content.
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.header, { maxWidth: width }]}>
      <SvgIcon
        icon="ArrowLeft"
        width={20}
        height={20}
        hitSlop={16}
        accessibilityLabel="Back"
        onPress={leave}
      />
      <View style={styles.texts}>
        <HeaderText weight="bold" selectable numberOfLines={1}>
          {title}
        </HeaderText>
        {subtitle && (
          <HeaderText category="b3" color="medium" selectable numberOfLines={1}>
            {subtitle}
          </HeaderText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  texts: { flexShrink: 1 },
});
