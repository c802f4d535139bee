import { Text } from '@storefront/design/text/Text';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

type Props = Omit<ViewProps, 'children'> &
  Pick<ComponentProps<typeof DashBorderLine>, 'borderColor' | 'type'> & { text: string };

/** A text between two short lines, such as "OR CONTINUE AS GUEST". */
export function DashBorderLineWithText({ text, borderColor, type, style, ...rest }: Props) {
  const line = <DashBorderLine borderColor={borderColor} type={type} style={styles.line} />;
  return (
    <View {...rest} style={[styles.row, style]}>
      {line}
      <Text category="b3" color="color-basic-45" style={styles.text}>
        {text}
      </Text>
      {line}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  line: { width: '10%', marginTop: 0, opacity: 0.1 },
  text: { letterSpacing: 2 },
});
