export {
  Circle,
  Defs,
  Ellipse,
  G,
  Line,
  LinearGradient,
  Path,
  type PathProps,
  RadialGradient,
  Rect,
  Stop,
  Svg,
  type SvgProps,
} from 'react-native-svg';

type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number];

/** For `transform`, as the library needs a large parser for a text. */
export const matrix = (...values: Matrix) => values;
