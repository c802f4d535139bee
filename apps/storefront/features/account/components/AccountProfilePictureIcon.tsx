import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';

type Props = { userName: string };

const NOBODY = 'D';

/** A circle with the shopper's initial. */
export function AccountProfilePictureIcon({ userName }: Props) {
  const { value } = useTheme();
  const [letter = NOBODY] = userName.trim();
  return (
    <View aria-hidden style={[styles.circle, { backgroundColor: value['color-primary'] }]}>
      <Text category="h2" color="color-basic-0" allowFontScaling={false}>
        {letter.toUpperCase()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
});
