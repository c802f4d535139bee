import { Path } from '@platform/Svg';
import { memo } from 'react';
import { drawing, fixedDrawing, sizedDrawing } from './drawing';
import { disc, star } from './shapes';

const GREEN = '#1BA672';

const ratingStar = (middle: number, radius: number) => (
  <>
    <Path d={disc(middle, middle, radius)} fill={GREEN} />
    <Path d={star(middle, middle + radius * 0.03, radius * 0.68)} fill="#fff" />
  </>
);

export const Star10 = memo(drawing({ width: 10, height: 10 }, ratingStar(5, 5)));
export const RatingStar10 = drawing({ width: 12, height: 12, viewBox: '0 0 12 12' }, ratingStar(6, 6));
export const RatingStar12 = memo(
  fixedDrawing({ width: 12, height: 12, viewBox: '0 0 12 12' }, ratingStar(6, 6)),
);
export const RatingStar20 = memo(drawing({ width: 20, height: 20 }, ratingStar(10, 8)));
export const RatingStar = memo(sizedDrawing({ width: 24, height: 24 }, ratingStar(12, 10.8)));

export const StarIcon = drawing(
  { width: 16, height: 16, viewBox: '0 0 16 16' },
  <Path d={star(8, 8.4, 7.6)} fill="#FFC24B" />,
);
