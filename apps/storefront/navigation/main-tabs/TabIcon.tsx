import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Badge } from '@storefront/ui-kit/widgets/Badge';
import { StyleSheet, View } from 'react-native';

type Props = { icon: string; focused: boolean; size: number; badgeCount?: number | string };

export const TEST_IDS = { ICON: 'icon', BADGE: 'badge' };

export const TabIcon = ({ icon, focused, size, badgeCount }: Props) => (
  <View testID={TEST_IDS.ICON}>
    <SvgIcon
      icon={icon}
      width={size}
      height={size}
      color={focused ? 'color-basic-alpha-75' : 'color-basic-alpha-45'}
    />
    {badgeCount ? <Badge count={badgeCount} style={styles.badge} testID={TEST_IDS.BADGE} /> : null}
  </View>
);

const styles = StyleSheet.create({ badge: { top: -6, right: -10 } });
