import { platformOS } from '@platform/platformOS';
import type { TextStyle } from 'react-native';
import { fontFace } from '../theme/fontFace';
import { pixels } from '../theme/pixels';
import type { FontSettings } from '../theme/typography';

const computed = new WeakMap<FontSettings, TextStyle>();

/** A typography entry as the toolkit wants it; worked out once per entry. */
export function fontStyle(settings: FontSettings, fallbackWeight?: number): TextStyle {
  const known = computed.get(settings);
  if (known) return known;

  const weight = settings.fontWeight ?? fallbackWeight;
  const style: TextStyle = {
    fontFamily: fontFace(settings.fontFamily, weight),
    fontSize: pixels(settings.fontSize),
    lineHeight: pixels(settings.lineHeight),
    letterSpacing: pixels(settings.letterSpacing),
    // Android would thicken a face that is bold already.
    ...(platformOS !== 'android' && { fontWeight: settings.fontWeight as TextStyle['fontWeight'] }),
  };
  if (settings.fontWeight) computed.set(settings, style);
  return style;
}
