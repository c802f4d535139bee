import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  addressTitle?: string;
  streetAddress?: string;
  /** Without a label there is no button. */
  navigationLabel?: string;
  handleNavigation: () => void;
  style?: StyleProp<ViewStyle>;
  onMount?: () => void;
};

/** The address of a point on the map, in two lines. */
export function MapAddressPill({
  addressTitle,
  streetAddress,
  navigationLabel,
  handleNavigation,
  style,
  onMount,
}: Props) {
  const { value } = useTheme();
  useOnMount(() => onMount?.());
  return (
    <View style={[styles.pill, { backgroundColor: value['color-background-primary'] }, style]}>
      <View style={styles.row}>
        <View style={styles.title}>
          <SvgIcon icon="LocationFilled" width={18} height={18} accessible accessibilityLabel="Location" />
          <Text category="h5" weight="bold" numberOfLines={1} style={styles.shrink}>
            {addressTitle || 'Please wait...'}
          </Text>
        </View>
        {navigationLabel ? (
          <Pressable accessibilityRole="button" hitSlop={12} onPress={handleNavigation}>
            <Text weight="bold" color="primary">
              {navigationLabel}
            </Text>
          </Pressable>
        ) : null}
      </View>
      {streetAddress ? (
        <Text category="b2" numberOfLines={1}>
          {streetAddress}
        </Text>
      ) : (
        <View style={[styles.bar, { backgroundColor: value['color-basic-5'] }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { gap: 8, padding: 12, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { width: '70%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
  bar: { height: 20, borderRadius: 4 },
});
