import type { HeartLook } from '@foundation/animations/heart';
import { Circle } from '@platform/Svg';
import { drawing } from './drawing';
import { HEART_ON_PAGE, HEART_ON_TILE } from './heartLooks';
import { Line } from './Line';

function heart({ size, width, ground, ...look }: HeartLook, state: 'full' | 'empty', side: number) {
  const start = (side - size) / 2;
  return drawing(
    { width: side, height: side, viewBox: `0 0 ${side} ${side}` },
    <>
      {ground && <Circle cx={side / 2} cy={side / 2} r={side / 2} fill={ground} />}
      <Line of="heart" size={size} x={start} y={start} width={width} {...look[state]} />
    </>,
  );
}

export const HeartIconFilledSelected = heart(HEART_ON_TILE, 'full', 28);
export const HeartIconUnfilledUnselected = heart(HEART_ON_TILE, 'empty', 28);
export const HeartIconFilledSelectedRDP = heart(HEART_ON_PAGE, 'full', 32);
export const HeartIconUnfilledUnselectedRDP = heart(HEART_ON_PAGE, 'empty', 32);
