import { COLORS } from '@fervola/design/theme/colors';
import { Defs, G, LinearGradient, matrix, Path, type PathProps, Rect, Stop } from '@platform/Svg';
import { drawing, sizedDrawing } from './drawing';
import { lettering } from './lettering';
import { scallop } from './shapes';

const { brenzo_yelvo_primary, grey75 } = COLORS.custom;

type WordProps = Omit<PathProps, 'x' | 'y'> & {
  of: string;
  x: number;
  y: number;
  /** The height of the logo's capitals. */
  height: number;
  /** The stroke's width, where a capital is 6 high. */
  weight?: number;
};

function Word({ of, x, y, height, weight = 1.1, ...rest }: WordProps) {
  const scale = height / 6;
  return (
    <Path
      d={lettering(of)}
      transform={matrix(scale, 0, 0, scale, x, y)}
      strokeWidth={weight}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...rest}
    />
  );
}

const yelvo = (name: string, x: number, y: number, height: number) => (
  <>
    <Defs>
      <LinearGradient id={name} x1={0} y1={0} x2={24} y2={3} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#F15B6B" />
        <Stop offset={0.3} stopColor="#F15B6A" />
        <Stop offset={0.6} stopColor="#F15C42" />
        <Stop offset={1} stopColor="#F89A4B" />
      </LinearGradient>
    </Defs>
    <Word of="yelvo" x={x} y={y} height={height} weight={1.4} stroke={`url(#${name})`} />
  </>
);

export const YelvoGradientLogo = sizedDrawing({ width: 20, height: 20, viewBox: '0 0 40 13' }, name =>
  yelvo(name, 1.9, 1, 8.7),
);

export const BrenzoYelvoIcon = drawing({ width: 48, height: 32 }, name => (
  <>
    <Word of="BRENZO" x={9.5} y={2} height={5.4} weight={1.2} stroke="#F25C6B" />
    {yelvo(name, 2, 13, 10.6)}
  </>
));

export const Benefits = sizedDrawing(
  { width: 45, height: 11 },
  <G opacity={0.9}>
    <Word of="BENEFITS" x={1.5} y={2.2} height={6.8} stroke={brenzo_yelvo_primary} />
  </G>,
);

export const RdpYelvoExclusive = sizedDrawing({ width: 90, height: 17 }, name => (
  <>
    <Defs>
      <LinearGradient id={name} x1={0} y1={0} x2={90} y2={0} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#F3707D" />
        <Stop offset={1} stopColor="#F68748" />
      </LinearGradient>
    </Defs>
    <Rect width={90} height={17} rx={8.5} fill={`url(#${name})`} />
    <Word of="yelvo" x={8} y={4.6} height={6.8} weight={1.4} stroke="#fff" />
    <Word of="EXCLUSIVE" x={39} y={5.8} height={5.4} weight={1.2} stroke="#fff" />
  </>
));

export const ADIcon = drawing(
  { width: 22, height: 14, viewBox: '0 0 22 14' },
  <>
    <Rect x={0.5} y={0.5} width={21} height={13} rx={4} stroke={grey75} strokeOpacity={0.4} />
    <Word of="AD" x={6} y={4} height={6} stroke={grey75} />
  </>,
);

const FESTIVAL = ['#F1B500', '#E52645', '#007C4E'].map((color, index) => (
  <Stop key={color} offset={index / 2} stopColor={color} />
));

export const TolqLogoIcon = drawing({ width: 64, height: 24, viewBox: '0 0 64 24' }, name => (
  <>
    <Defs>
      <LinearGradient id={name} x1={0} y1={0} x2={21} y2={0} gradientUnits="userSpaceOnUse">
        {FESTIVAL}
      </LinearGradient>
    </Defs>
    <Word of="TOLQ" x={3} y={3} height={17} weight={1.5} stroke={`url(#${name})`} />
  </>
));

export const TolqOfferIcon = drawing({ width: 18, height: 18, viewBox: '0 0 18 18' }, name => (
  <>
    <Defs>
      <LinearGradient id={name} x1={0} y1={0} x2={18} y2={18} gradientUnits="userSpaceOnUse">
        {FESTIVAL}
      </LinearGradient>
    </Defs>
    <Path d={scallop(9, 9, 8.7)} fill={`url(#${name})`} />
    <Word of="T" x={6.2} y={5.6} height={7} weight={1.6} stroke="#fff" />
  </>
));
