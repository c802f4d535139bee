import type { ViewStyle } from 'react-native';
import type { snapList as nativeList } from './snapToCards';

/** In a browser, CSS does this. */
export const snapList: typeof nativeList = (_interval, inset) => ({
  style: { scrollSnapType: 'x mandatory', scrollPaddingLeft: inset } as ViewStyle,
});

export const snapCard = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;
