export { Circle, Ellipse, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';
