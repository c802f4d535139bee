import type { ReactElement } from 'react';
// @ts-expect-error React Native Web alone has it.
import { unstable_createElement } from 'react-native';
import type { SvgProps } from 'react-native-svg';

export type { PathProps, SvgProps } from 'react-native-svg';

/** Uses the browser's own SVG elements, as the library's components take a hundredth of every start. */
export const Svg = ({ accessible, ...props }: SvgProps): ReactElement =>
  unstable_createElement('svg', accessible ? { role: 'img', ...props } : props);

export const Circle = 'circle';
export const Defs = 'defs';
export const Ellipse = 'ellipse';
export const G = 'g';
export const Line = 'line';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const RadialGradient = 'radialGradient';
export const Rect = 'rect';
export const Stop = 'stop';

export const matrix = (...values: number[]) => `matrix(${values})`;
