import { Text } from '@storefront/design/text/Text';
import { cutText } from '@storefront/ui-kit/format/cutText';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OVERVIEW_COPIES } from './copies';

/** The seller's return policy; a long one is shortened until the shopper expands it. */
export function ReturnPolicyText({ policy }: { policy: string }) {
  const [isOpen, setIsOpen] = useState(false);
  const longest = useIsDesktop() ? 250 : 150;
  const isLong = policy.length > longest;
  if (!policy) return null;
  return (
    <View style={styles.policy}>
      <Text category="b2" color="color-basic-60">
        {isLong && !isOpen ? `${cutText(policy, longest - 1)}...` : policy}
      </Text>
      {isLong && (
        <Text
          category="b2"
          weight="bold"
          color="color-primary"
          accessibilityRole="button"
          onPress={() => setIsOpen(!isOpen)}
        >
          {isOpen ? OVERVIEW_COPIES.HIDE_POLICY : OVERVIEW_COPIES.SEE_POLICY}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ policy: { gap: 8 } });
