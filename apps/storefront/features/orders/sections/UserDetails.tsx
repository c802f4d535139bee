import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Order } from '../data/Order';

type Detail = { title: string; subtitle?: string; icon: IconName };

/** The contact details, the delivery address and the way of payment. */
export function UserDetails({ order }: { order: Order }) {
  const { value } = useTheme();
  const { userDetails, dropAddress, paymentMethod } = order;
  const details: Detail[] = [
    { title: 'Contact Information', subtitle: userDetails?.mobile, icon: 'AccountFilled' },
    ...(userDetails?.email
      ? [{ title: 'Email Address', subtitle: userDetails.email, icon: 'AccountFilled' } as const]
      : []),
    ...(dropAddress
      ? [
          {
            title: 'Shipping Address',
            subtitle: dropAddress.formattedAddress,
            icon: 'LocationPinOutlineFilled',
          } as const,
        ]
      : []),
    { title: 'Payment Method:', subtitle: paymentMethod, icon: 'Payment' },
  ];

  return (
    <View style={[styles.panel, { backgroundColor: value['color-surface-primary'] }]}>
      {details.map((detail, index) => (
        <Fragment key={detail.title}>
          {index > 0 && (
            <DashBorderLine type="dotted" borderColor={value['color-basic-30']} style={styles.line} />
          )}
          <UserDetail {...detail} />
        </Fragment>
      ))}
    </View>
  );
}

function UserDetail({ title, subtitle, icon }: Detail) {
  const { value } = useTheme();
  return (
    <View style={styles.row}>
      <View style={[styles.badge, { backgroundColor: value['color-basic-5'] }]}>
        <SvgIcon icon={icon} width={16} height={16} color="color-basic-60" />
      </View>
      <View style={styles.texts}>
        <Text category="b2" weight="bold">
          {title}
        </Text>
        <Text category="b3" color="low">
          {subtitle}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 16, borderRadius: 16 },
  line: { marginVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  texts: { flexShrink: 1, maxWidth: '62%' },
});
