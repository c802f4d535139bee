import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { CANCELLATION_POLICIES } from '@storefront/shell/constants/cancellationPolicies';
import { StyleSheet, View } from 'react-native';

/** The cancellation rules, which are the same for every store. */
export const CancellationPolicyList = () => (
  <View style={styles.list}>
    {CANCELLATION_POLICIES.map(policy => (
      <View key={policy} style={styles.row}>
        <SvgIcon icon="CircleFilled" width={6} height={6} color="color-primary" style={styles.bullet} />
        <Text category="b2" color="color-basic-60" style={styles.text}>
          {policy}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { width: '90%', gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  // Aligns the bullet with the middle of the text's first line.
  bullet: { marginTop: 7 },
  text: { flexShrink: 1 },
});
