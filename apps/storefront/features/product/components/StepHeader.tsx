import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useLeaveScreen } from '@storefront/navigation/useLeaveScreen';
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
        <Text weight="bold" selectable numberOfLines={1}>
          {title}
        </Text>
        {subtitle && (
          <Text category="b3" color="medium" selectable numberOfLines={1}>
            {subtitle}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  texts: { flexShrink: 1 },
});
