import { COLORS } from '@fervola/design/theme/colors';
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from '@platform/Svg';
import { memo, useId } from 'react';
import { drawing, fixedDrawing, type SizeProps, sizedDrawing } from './drawing';
import { Line } from './Line';
import { percent, scallop, star } from './shapes';

const { brenzo_yelvo_primary } = COLORS.custom;

type OfferProps = SizeProps & { color?: string };

export const OfferIcon = memo(function OfferIcon({ width, height, color }: OfferProps) {
  const name = useId();
  const badge = color || brenzo_yelvo_primary;
  return (
    <Svg width={width || 16} height={height || 16} viewBox="0 0 26 25" fill="none">
      <Defs>
        <LinearGradient id={name} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor={badge} />
          <Stop offset={1} stopColor={badge} />
        </LinearGradient>
      </Defs>
      <Path d={scallop(13, 12.5, 12.3)} fill={`url(#${name})`} />
      <Path d={percent(13, 13.5, 11.5)} fill="#000" fillOpacity={0.15} />
      <Path d={percent(13, 12.5, 11.5)} fill="#fff" />
    </Svg>
  );
});

export const OfferIconGreen = memo(
  sizedDrawing(
    { width: 12, height: 12, viewBox: '0 0 12 13' },
    <Path d={scallop(6, 6.5, 6) + percent(6, 6.5, 5.6)} fillRule="evenodd" fill="#1BA672" />,
  ),
);

export const OfferIconWhite = drawing(
  { width: 16, height: 16, viewBox: '0 0 16 16' },
  <Path d={scallop(8, 8, 7.8) + percent(8, 8, 7.4)} fillRule="evenodd" fill="#fff" />,
);

export const OfferSvgIcon = memo(
  drawing(
    { width: 13, height: 18 },
    <>
      <Circle cx={6.5} cy={9} r={4.5} fill="#fff" />
      <Path d={scallop(6.5, 9, 6.4) + percent(6.5, 9, 6)} fillRule="evenodd" fill="#E07A76" />
    </>,
  ),
);

export const AdditionalOfferIcon = fixedDrawing({ width: 52, height: 52, viewBox: '0 0 52 52' }, name => (
  <>
    <Defs>
      <LinearGradient id={`${name}-badge`} x1={0} y1={0} x2={0} y2={1}>
        <Stop offset={0} stopColor="#FCB574" />
        <Stop offset={1} stopColor="#ED5E0E" />
      </LinearGradient>
      <LinearGradient id={`${name}-sign`} x1={0} y1={0} x2={0} y2={1}>
        <Stop offset={0} stopColor="#FFFCF5" />
        <Stop offset={1} stopColor="#FFD5C4" />
      </LinearGradient>
    </Defs>
    <Path d={scallop(26, 26, 25)} fill={`url(#${name}-badge)`} />
    <Path d={percent(26, 27.5, 23)} fill="#8A2E00" fillOpacity={0.22} />
    <Path d={percent(26, 26, 23)} fill={`url(#${name}-sign)`} />
  </>
));

export const CouponSavingsIcon = memo(
  drawing(
    { width: 54, height: 52 },
    <>
      <Path d={scallop(27, 26, 23)} fill="#1BA672" stroke="#fff" strokeWidth={4} />
      <Path d={percent(27, 26, 20)} fill="#fff" />
    </>,
  ),
);

export const InvalidCouponIcon = memo(
  drawing(
    { width: 54, height: 54 },
    <>
      <Path d={scallop(27, 27, 23)} fill="#E53554" stroke="#fff" strokeWidth={4} />
      <Line of="exclamation" size={32} x={11} y={11} width={4.4} stroke="#fff" />
    </>,
  ),
);

/** The star behind an offer's text. */
export const StarBgIcon = drawing(
  { width: 132, height: 60, viewBox: '0 0 132 60' },
  <Path d={star(66, 30, 66, { points: 18, depth: 0.15, flatness: 30 / 66 })} fill="#F15C43" />,
);
