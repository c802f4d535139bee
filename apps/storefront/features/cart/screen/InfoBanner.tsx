import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Pressable, StyleSheet, View } from 'react-native';

type Props = { itemsChanged?: number; totalItems?: number; onClosePress: () => void; infoText?: string };

export const INFO_BANNER_DISPLAY_COPIES = {
  infoText: 'While you were away, we introduced new options for this product(s). Please re-add.',
};
export const INFO_BANNER_TEST_IDS = { deleteIcon: 'info_banner__close_icon' };

const CLOSE_ICON_DIMENSION = 16;

/** Says that products have changed, with a button that removes them from the cart. */
export function InfoBanner({ itemsChanged = 0, totalItems = 0, onClosePress, infoText }: Props) {
  const { value } = useTheme();
  if (itemsChanged <= 0 || totalItems <= 0) return null;
  return (
    <View style={[styles.row, { backgroundColor: value['color-surface-critical'] }]}>
      <View style={styles.texts}>
        <Text category="b2" weight="bold" color="color-critical-600">
          {`Remove ${itemsChanged} item(s) from Cart`}
        </Text>
        <Text category="b3" weight="medium" color="color-basic-alpha-60">
          {infoText || INFO_BANNER_DISPLAY_COPIES.infoText}
        </Text>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Remove the changed items"
        hitSlop={12}
        testID={INFO_BANNER_TEST_IDS.deleteIcon}
        onPress={onClosePress}
      >
        <SvgIcon
          icon="Bin"
          width={CLOSE_ICON_DIMENSION}
          height={CLOSE_ICON_DIMENSION}
          color="color-critical-600"
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingValue['space-medium'],
    paddingVertical: SpacingValue['space-small'],
    paddingHorizontal: SpacingValue['space-medium'],
  },
  texts: { flex: 1, gap: 4 },
});
