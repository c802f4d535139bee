import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ORDER_EVENTS } from '../events';

type Props = { orderId: string; status?: string };

/** Leads to the help on orders. */
export function OrderHelpButton({ orderId: label, status: context }: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const press = () => {
    Analytics.clickEvent({ category: ORDER_EVENTS.HELP, label, context });
    navigation.navigate('Account', {
      screen: 'Help',
      params: { screen: 'HelpDetailsLevelOne', params: { level1: 'orders' } },
    });
  };
  return (
    <SvgIcon
      icon="Question"
      width={20}
      height={20}
      color="color-basic-60"
      accessibilityLabel="Help"
      hitSlop={12}
      onPress={press}
      style={{ marginRight: 16 }}
    />
  );
}
