import { Path, Svg, type SvgProps } from '@platform/Svg';
import { memo } from 'react';
import { WORDMARK } from './wordmark';

const ORANGE = '#F15700';

/** The product's name, drawn as a logo. */
export const HeaderLogo = memo(function HeaderLogo(props: SvgProps) {
  return (
    <Svg width={80} height={25} viewBox="0 0 2048 672" {...props}>
      <Path d={WORDMARK} fill={ORANGE} />
    </Svg>
  );
});
