import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GUEST_LABEL, usePaymentAddress } from '../../data/usePaymentAddress';
import { GuestDetails } from './GuestDetails';
import { HeaderDesktop } from './HeaderDesktop';

/** The order's pickup and delivery addresses. */
export function PaymentAddress() {
  const { value } = useTheme();
  const isDesktop = useIsDesktop();
  const { top } = useSafeAreaInsets();
  const lines = usePaymentAddress();

  if (lines?.[1].label === GUEST_LABEL) {
    const { name = '', phoneNumber = '', email = '', address } = lines[1];
    return (
      <GuestDetails
        name={name}
        phone={phoneNumber}
        email={email}
        address={address}
        style={!isDesktop && styles.guest}
      />
    );
  }
  return (
    <Card
      style={[
        styles.card,
        !isDesktop && styles.joined,
        !isDesktop && { paddingTop: Math.min(SpacingValue['space-small'], top) },
      ]}
    >
      {isDesktop && (
        <View style={[styles.header, { borderBottomColor: value['color-basic-15'] }]}>
          <HeaderDesktop />
        </View>
      )}
      {lines && (
        <View style={styles.route}>
          <AddressIndicator />
          <View style={styles.lines}>
            <AddressText {...lines[0]} />
            <AddressText {...lines[1]} />
          </View>
        </View>
      )}
    </Card>
  );
}

function AddressIndicator() {
  const color = useTheme().value['color-primary'];
  const end = <View style={[styles.end, { borderColor: color }]} />;
  return (
    <View style={styles.indicator}>
      {end}
      <View style={[styles.way, { backgroundColor: color }]} />
      {end}
    </View>
  );
}

const AddressText = ({ label, address }: { label: string; address: string }) => (
  <Text category="b2" weight="medium" numberOfLines={1}>
    {label}
    {address !== '' && (
      <Text category="b2" weight="medium" color="low">
        {` | ${address}`}
      </Text>
    )}
  </Text>
);

const styles = StyleSheet.create({
  guest: { marginTop: SpacingValue['space-large'], marginHorizontal: SpacingValue['space-medium'] },
  card: { padding: 0 },
  joined: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  header: { padding: SpacingValue['space-x-large'], borderBottomWidth: 1 },
  route: { flexDirection: 'row', gap: SpacingValue['space-small'], padding: SpacingValue['space-medium'] },
  lines: { flex: 1, gap: SpacingValue['space-x-small'] },
  indicator: { alignItems: 'center', paddingVertical: 4 },
  end: { width: 12, height: 12, borderRadius: 6, borderWidth: 3 },
  way: { flex: 1, width: 3 },
});
