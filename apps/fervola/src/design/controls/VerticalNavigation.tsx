import { WINDOW_HEIGHT } from '@fervola/shell/constants';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type NavigationProps, VerticalNavigationItemsList } from './VerticalNavigationItemsList';

type Props = NavigationProps & { content?: ReactNode };

/** Categories on the left, the options of the chosen one on the right. */
export function VerticalNavigation({ content, ...list }: Props) {
  return (
    <View style={styles.frame}>
      <VerticalNavigationItemsList {...list} />
      <View style={styles.content}>{content}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', flexShrink: 1, width: '100%', height: 0.62 * WINDOW_HEIGHT },
  content: { width: '60%' },
});
