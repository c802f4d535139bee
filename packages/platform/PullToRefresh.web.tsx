import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, View, type ViewInstance, type ViewStyle } from 'react-native';

type Props = {
  refreshing: boolean;
  onRefresh?: () => void;
  /** Set by the list: its outer style, and the list itself. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const FAR_ENOUGH = 80;

/** Lists in a browser have no pull to refresh, so a downward swipe at the list's top does the same. */
export function PullToRefresh({ refreshing, onRefresh, style, children }: Props) {
  const view = useRef<ViewInstance>(null);
  const refresh = useEffectEvent(() => {
    if (!refreshing) onRefresh?.();
  });

  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    let from: number | null = null;
    const begin = ({ touches: [touch] }: TouchEvent) => {
      const isAtTop = element.firstElementChild?.scrollTop === 0;
      from = isAtTop && touch ? touch.clientY : null;
    };
    const move = ({ touches: [touch] }: TouchEvent) => {
      if (from === null || !touch || touch.clientY - from < FAR_ENOUGH) return;
      from = null;
      refresh();
    };
    element.addEventListener('touchstart', begin, { passive: true });
    element.addEventListener('touchmove', move, { passive: true });
    return () => {
      element.removeEventListener('touchstart', begin);
      element.removeEventListener('touchmove', move);
    };
  }, []);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
