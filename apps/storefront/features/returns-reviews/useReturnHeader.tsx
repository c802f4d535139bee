import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';

/** The header of the pages of a return. */
export function useReturnHeader(title: string, orderId: string) {
  const navigation = useNavigation<StorefrontNavigation>();
  useLayoutEffect(() => {
    const openHelp = () =>
      navigation.navigate('Account', {
        screen: 'Help',
        params: { screen: 'HelpDetailsLevelOne', params: { level1: 'orders' } },
      });
    navigation.setOptions({
      title,
      headerShadowVisible: true,
      headerTitle: () => (
        <View>
          <HeaderText category="b1" weight="bold" numberOfLines={1}>
            {title}
          </HeaderText>
          <HeaderText category="b3" color="medium" selectable>{`Order #${orderId}`}</HeaderText>
        </View>
      ),
      headerRight: () => (
        <SvgIcon
          icon="Question"
          width={20}
          height={20}
          color="color-basic-60"
          accessibilityLabel="Help"
          hitSlop={12}
          onPress={openHelp}
          style={{ marginRight: 16 }}
        />
      ),
    });
  }, [navigation, title, orderId]);
}
