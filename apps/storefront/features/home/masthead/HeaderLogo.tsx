import { memo } from 'react';
import Svg, { Path, type SvgProps } from 'react-native-svg';

const ORANGE = '#F15700';

/** The product's name. */
export const HeaderLogo = memo(function HeaderLogo(props: SvgProps) {
  return (
    <Svg width={80} height={25} viewBox="0 0 2048 672" {...props}>
      <Path d={WORDMARK} fill={ORANGE} />
    </Svg>
  );
});

const WORDMARK =
  'M12 430a226 226 0 1 1 452 0a226 226 0 1 1 -452 0Z' +
  'M130 430a108 108 0 1 0 216 0a108 108 0 1 0 -216 0Z' +
  'M464 75L464 597A59 59 0 0 1 346 597L346 75A59 59 0 0 1 464 75Z' +
  'M526 430a226 226 0 1 1 452 0a226 226 0 1 1 -452 0Z' +
  'M644 430a108 108 0 1 0 216 0a108 108 0 1 0 -216 0Z' +
  'M1166 263L1166 597A59 59 0 0 1 1048 597L1048 263A59 59 0 0 1 1166 263Z' +
  'M1048 430A226 226 0 0 1 1395 239A59 59 0 0 1 1332 339A108 108 0 0 0 1166 430Z' +
  'M1605 263L1605 597A59 59 0 0 1 1487 597L1487 263A59 59 0 0 1 1605 263Z' +
  'M1474 88a72 72 0 1 1 144 0a72 72 0 1 1 -144 0Z' +
  'M1781 242L1907 572A59 59 0 0 1 1796 614L1671 284A59 59 0 0 1 1781 242Z' +
  'M1796 572L1922 242A59 59 0 0 1 2032 284L1907 614A59 59 0 0 1 1796 572Z';
