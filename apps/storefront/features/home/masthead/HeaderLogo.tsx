import { memo } from 'react';
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { WORDMARK } from './wordmark';

const ORANGE = '#F15700';

/** The product's name. */
export const HeaderLogo = memo(function HeaderLogo(props: SvgProps) {
  return (
    <Svg width={80} height={25} viewBox="0 0 2048 672" {...props}>
      <Path d={WORDMARK} fill={ORANGE} />
    </Svg>
  );
});
