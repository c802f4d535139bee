import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';

const RECOMMENDED = 'Recommended';

type Props = { badges: readonly string[] };

/** The ribbon in the corner of a recommended product's photos. */
export function RecommendedBadge({ badges }: Props) {
  const { value } = useTheme();
  if (!badges.includes(RECOMMENDED)) return null;
  return (
    <View style={[styles.ribbon, { backgroundColor: value.background_Button_Primary }]}>
      <Text category="b1" weight="bold" color="color-basic-0">
        {RECOMMENDED}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 2,
    borderTopLeftRadius: 16,
    borderBottomRightRadius: 16,
  },
});
