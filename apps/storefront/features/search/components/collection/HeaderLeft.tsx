import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import type { RootRoutes } from '@storefront/navigation/routes';
import { Pressable, StyleSheet, View } from 'react-native';

type Props = { label?: string; title?: string; iconColor?: string };

/** The back button, and the collection's name once its own header has been scrolled away. */
export function HeaderLeft({ label, title, iconColor }: Props) {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const hasBoth = Boolean(label && title);

  const goBack = () => {
    // The second of two quick taps comes while the screen already closes.
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.dispatch(StackActions.replace('DorivHome', { screen: 'Explore' }));
  };
  return (
    <View style={[styles.row, hasBoth && styles.atTop]}>
      <Pressable accessibilityRole="button" accessibilityLabel="Back" hitSlop={12} onPress={goBack}>
        <View style={styles.arrow}>
          <SvgIcon
            icon="ArrowLeft"
            width={20}
            height={20}
            color={(!title && iconColor) || 'color-basic-75'}
          />
        </View>
      </Pressable>
      <View style={[styles.texts, hasBoth && styles.apart]}>
        {label ? (
          <Text weight="bold" color="highest" numberOfLines={1}>
            {label}
          </Text>
        ) : null}
        {title ? (
          <Text
            category={label ? 'b2' : 'b1'}
            weight={label ? 'regular' : 'bold'}
            color={label ? 'medium' : 'highest'}
            numberOfLines={1}
          >
            {title}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  atTop: { alignItems: 'flex-start' },
  arrow: { height: 36, justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
  apart: { marginBottom: 16 },
});
