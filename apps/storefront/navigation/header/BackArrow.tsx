import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { findNavigator } from '../findNavigator';
import { DorivNavigatorId, StoreNavigatorId } from '../navigatorIds';
import { HeaderButton } from './HeaderButton';

type Props = {
  navigation: NavigationProp<ParamListBase, string, string | undefined>;
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows the arrow even when there is no screen below. */
  canGoBack?: boolean;
};

/** The back button; on a screen without one below, it opens the home. */
export function BackArrow({ navigation, color, containerStyle, canGoBack = false }: Props) {
  if (!canGoBack && !navigation.canGoBack()) return null;

  const goBack = () => {
    // The second of two quick taps comes while the screen already closes.
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack()) return navigation.goBack();
    findNavigator(navigation, DorivNavigatorId)?.reset({ index: 0, routes: [{ name: 'DorivHome' }] });
    findNavigator(navigation, StoreNavigatorId)?.reset({ index: 0, routes: [{ name: 'Home' }] });
  };

  return (
    <HeaderButton accessibilityLabel="Back" onPress={goBack} style={[styles.arrow, containerStyle]}>
      <SvgIcon icon="ArrowLeft" width={20} height={20} color={color} />
    </HeaderButton>
  );
}

/** The title stands beside the arrow. */
const styles = StyleSheet.create({ arrow: { paddingRight: SpacingValue['space-x-small'] } });
