import type { ViewStyle } from 'react-native';

/** Android's own shadow of a view that stands `level` above the page. */
export const elevation = (level: number): ViewStyle => ({ elevation: level });
