import { Surface } from '@storefront/design/layout/Surface';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

/** The standard raised card of the storefront. */
export function Card({ style, ...rest }: ComponentProps<typeof Surface>) {
  const padding = useSelectScreen({
    lg: SpacingValue['space-x-large'],
    default: SpacingValue['space-medium'],
  });
  return <Surface color="color-background-primary" {...rest} style={[styles.card, { padding }, style]} />;
}

const styles = StyleSheet.create({ card: { borderRadius: 16 } });
