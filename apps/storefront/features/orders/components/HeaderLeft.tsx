import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useLeaveScreen } from '@storefront/navigation/useLeaveScreen';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { Pressable, StyleSheet, View } from 'react-native';
import { ACCOUNT_COPIES } from '../copies';
import { ANALYTICS_COPIES } from '../events';

type Props = {
  /** Shows the title and a plain background. */
  shown: boolean;
};

/** The account's back button. */
export function HeaderLeft({ shown }: Props) {
  const { value } = useTheme();
  const leave = useLeaveScreen();
  const press = () => {
    Analytics.clickEvent({ category: ANALYTICS_COPIES.BACK_BTN });
    leave();
  };

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Back"
        hitSlop={8}
        onPress={press}
        style={[styles.button, !shown && { backgroundColor: value.text_Low_Emphasis }]}
      >
        <SvgIcon icon="ArrowLeft" width={16} height={16} color={shown ? 'color-basic-75' : 'color-basic-0'} />
      </Pressable>
      {shown && (
        <Text category="b1" weight="medium" color="color-basic-75">
          {ACCOUNT_COPIES.TITLE}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  button: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
