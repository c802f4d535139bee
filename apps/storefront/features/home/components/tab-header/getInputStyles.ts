import { platformOS } from '@platform/platformOS';
import { shadow } from '@storefront/design/theme/shadow';
import type { ViewStyle } from 'react-native';

/** The parts of a search box that can be pointed out. */
export const SearchStyleType = { ROOT_CONTAINER: 'ROOT_CONTAINER', INPUT: 'INPUT' } as const;

type Highlight = { canShowNudge?: boolean; type?: keyof typeof SearchStyleType; color?: string };

/** Makes the search box glow while a nudge points to it. */
export function getInputStyles({ canShowNudge, type, color }: Highlight): ViewStyle | undefined {
  if (!canShowNudge || !type || !color) return;
  const glow: ViewStyle =
    platformOS === 'ios'
      ? { shadowColor: color, shadowOpacity: 0.1, shadowRadius: 12, borderRadius: 12 }
      : shadow(6, undefined, color);
  return type === 'ROOT_CONTAINER' ? glow : { ...glow, borderColor: color };
}
