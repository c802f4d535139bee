import { COLORS } from '@fervola/design/theme/colors';
import { Circle } from '@platform/Svg';
import { drawing } from './drawing';
import { Line } from './Line';

const { orange, grey75 } = COLORS.custom;

// The heart on a tile, which lies directly on the picture.
const ON_PICTURE = { width: 28, height: 28, viewBox: '0 0 28 28' };

export const HeartIconFilledSelected = drawing(
  ON_PICTURE,
  <Line of="heart" size={26} x={1} y={1} width={1.8} fill={orange} stroke="#fff" />,
);
export const HeartIconUnfilledUnselected = drawing(
  ON_PICTURE,
  <Line of="heart" size={26} x={1} y={1} width={1.8} fill="#02060C" fillOpacity={0.4} stroke="#fff" />,
);

const ON_PAGE = { width: 32, height: 32, viewBox: '0 0 32 32' };
const ground = <Circle cx={16} cy={16} r={16} fill="#fff" />;

export const HeartIconFilledSelectedRDP = drawing(
  ON_PAGE,
  <>
    {ground}
    <Line of="heart" size={20} x={6} y={6.3} width={1.7} fill={orange} stroke={orange} />
  </>,
);
export const HeartIconUnfilledUnselectedRDP = drawing(
  ON_PAGE,
  <>
    {ground}
    <Line of="heart" size={20} x={6} y={6.3} width={1.7} stroke={grey75} />
  </>,
);
