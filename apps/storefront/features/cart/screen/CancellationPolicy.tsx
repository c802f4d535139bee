import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { DottedUnderlineText } from '@storefront/ui-kit/widgets/DottedUnderlineText';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DEFAULT_SHOWN_CANCELLATION_POLICY_COUNT = 4;

/** The refund rules for a cancelled order. */
export function CancellationPolicy({ policy }: { policy: readonly string[] }) {
  const [isExpanded, setIsExpanded] = useState(false);
  if (!policy.length) return null;
  const shown = isExpanded ? policy : policy.slice(0, DEFAULT_SHOWN_CANCELLATION_POLICY_COUNT);
  return (
    <Card style={styles.card}>
      <Text category="b1" weight="bold">
        Cancellation Policy
      </Text>
      {shown.map(text => (
        <BulletPoint key={text} text={text} />
      ))}
      {shown.length < policy.length && (
        <View style={styles.more}>
          <DottedUnderlineText
            category="b2"
            color="color-primary"
            underlineColor="color-primary"
            underlineDistance="space-xx-small"
            role="button"
            suppressHighlighting
            onPress={() => setIsExpanded(true)}
          >
            See full policy
          </DottedUnderlineText>
        </View>
      )}
    </Card>
  );
}

function BulletPoint({ text }: { text: string }) {
  const { value } = useTheme();
  return (
    <View style={styles.point}>
      <View style={[styles.dot, { backgroundColor: value['color-primary'] }]} />
      <Text category="b2" color="medium" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingValue['space-small'] },
  point: { flexDirection: 'row', gap: SpacingValue['space-small'] },
  // Aligned with the middle of the first line.
  dot: { width: 6, height: 6, marginTop: 6, borderRadius: 3 },
  text: { flex: 1 },
  more: { alignSelf: 'flex-start' },
});
