import { Text } from '@storefront/design/text/Text';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

type Props = { headerTitle: string };

export const StackWidgetHeader = memo(function StackWidgetHeader({ headerTitle }: Props) {
  return (
    <Text category="h4" weight="bold" color="high" role="heading" style={styles.title}>
      {headerTitle}
    </Text>
  );
});

const styles = StyleSheet.create({ title: { marginTop: 24, marginHorizontal: 16, marginBottom: 16 } });
