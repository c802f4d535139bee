import { getScreenSize } from '@storefront/design/layout/ScreenSize';
import { isPlatform } from '../hooks/isPlatform';
import { cutText } from './cutText';

const LONGEST = { xs: 20, sm: 25, md: 30, lg: Number.POSITIVE_INFINITY };

/** Shortens a title for a phone's header. */
export function compactTitle(title: string) {
  const longest = LONGEST[getScreenSize()];
  return isPlatform('web') || title.length <= longest ? title : `${cutText(title, longest)}...`;
}
