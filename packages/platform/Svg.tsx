export { Path, Svg, type SvgProps } from 'react-native-svg';
