import { COLORS } from '@fervola/design/theme/colors';
import { Circle, Defs, G, LinearGradient, Path, RadialGradient, Rect, Stop } from '@platform/Svg';
import { memo } from 'react';
import { drawing, fixedDrawing, Surface, type SurfaceProps, sizedDrawing } from './drawing';
import { Line } from './Line';
import type { DrawingProps } from './SvgIcon';
import { softShape } from './shapes';

const INK = '#02060C';
const { custom } = COLORS;

// Ticks and crosses

export const TickIcon = drawing(
  { width: 11, height: 12 },
  <Line of="tick" size={12} x={-0.5} stroke="#fff" opacity={0.75} />,
);

export const RoundCheckIcon = memo(
  drawing(
    { width: 24, height: 24 },
    <>
      <Circle cx={12} cy={12} r={12} fill="#F15C43" />
      <Line of="tick" size={14} x={5} y={5} width={2.5} stroke="#fff" />
    </>,
  ),
);

export const RoundUncheckIcon = memo(
  drawing(
    { width: 24, height: 24 },
    <Circle cx={12} cy={12} r={11} fill="#fff" stroke="#E2E2E7" strokeWidth={2} />,
  ),
);

export const CloseIcon = drawing(
  { width: 28, height: 28 },
  <>
    <Circle cx={14} cy={14} r={14} fill="#F0F0F5" />
    <Line of="cross" size={14} x={7} y={7} width={2} stroke={INK} strokeOpacity={0.6} />
  </>,
);

export const AddCircleOutlined = memo(
  drawing(
    { width: 16, height: 16 },
    <>
      <Circle cx={8} cy={8} r={7} stroke="#FF5200" strokeWidth={1.4} />
      <Line of="plus" size={11} x={2.5} y={2.5} width={1.4} stroke="#FF5200" />
    </>,
  ),
);

const tickDisc = (name: string, [from, to]: [string, string], size: number, width: number) => (
  <>
    <Defs>
      <LinearGradient id={`${name}-disc`} x1={0} y1={0} x2={0} y2={1}>
        <Stop offset={0} stopColor={from} />
        <Stop offset={1} stopColor={to} />
      </LinearGradient>
      <RadialGradient id={`${name}-rim`}>
        <Stop offset={0.8} stopColor="#0C5B4E" stopOpacity={0} />
        <Stop offset={1} stopColor="#0C5B4E" stopOpacity={0.25} />
      </RadialGradient>
    </Defs>
    <Circle cx={size / 2} cy={size / 2} r={size / 2} fill={`url(#${name}-disc)`} />
    <Circle cx={size / 2} cy={size / 2} r={size / 2} fill={`url(#${name}-rim)`} />
    <Line of="tick" size={size * 0.58} x={size * 0.21} y={size * 0.21} width={width} stroke="#fff" />
  </>
);

const LargeTick = fixedDrawing({ width: 50, height: 50, viewBox: '0 0 50 50' }, name =>
  tickDisc(name, ['#52B993', '#58AD8D'], 50, 3.9375),
);
const SmallTick = fixedDrawing({ width: 20, height: 20, viewBox: '0 0 20 20' }, name =>
  tickDisc(name, ['#67C15E', '#1BA672'], 20, 1.875),
);

export const GreenTick = ({ small = false }: DrawingProps & { small?: boolean }) =>
  small ? <SmallTick /> : <LargeTick />;

export const BackgroundTick = fixedDrawing({ width: '100%', height: 450, viewBox: '0 0 360 446' }, name => (
  <>
    <Defs>
      <RadialGradient id={`${name}-glow`} cx={180} cy={110} r={330} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#9DFFD8" />
        <Stop offset={1} stopColor="#F1F1F6" stopOpacity={0} />
      </RadialGradient>
    </Defs>
    <Rect width={360} height={446} fill={`url(#${name}-glow)`} />
    <G transform="translate(140 70)">{tickDisc(name, ['#67C15E', '#1BA672'], 80, 6)}</G>
  </>
));

// Food marks

export const VegIcon = fixedDrawing(
  { width: 13, height: 13, viewBox: '0 0 13 13' },
  <>
    <Rect x={0.5} y={0.5} width={12} height={12} rx={2.5} fill="#fff" stroke="#0F8A65" />
    <Circle cx={6.5} cy={6.5} r={3} fill="#0F8A65" />
  </>,
);

export const NonVeg = drawing(
  { width: 13, height: 13, viewBox: '0 0 13 13' },
  <>
    <Rect x={0.5} y={0.5} width={12} height={12} rx={2.5} fill="#fff" stroke="#A5482E" />
    <Path
      d={softShape(
        [
          [6.5, 2.9],
          [10.1, 9.4],
          [2.9, 9.4],
        ],
        0.8,
      )}
      fill="#A5482E"
    />
  </>,
);

// Times and warnings

export const TimeIcon = drawing(
  { width: 12, height: 12 },
  <Line of="clock" size={12} width={1.3} stroke={custom.warning_brown} />,
);
export const TimingIcon = memo(
  drawing({ width: 20, height: 20 }, <Line of="clock" size={20} stroke={INK} strokeOpacity={0.6} />),
);
export const Charger = drawing(
  { width: 12, height: 12 },
  <Path
    d={softShape(
      [
        [7.4, 0.4],
        [2.2, 6.9],
        [5.4, 6.9],
        [4.6, 11.6],
        [9.8, 5.1],
        [6.6, 5.1],
      ],
      0.5,
    )}
    fill="#E53554"
  />,
);
export const WarningFilled = drawing(
  { width: 16, height: 16, viewBox: '0 0 16 16' },
  <>
    <Circle cx={8} cy={8} r={7.5} fill={custom.warning_brown} />
    <Line of="exclamation" size={12} x={2} y={2} width={1.8} stroke="#fff" />
  </>,
);

// Chevrons and arrows

export const ArrowIcon = memo(
  drawing(
    { width: 5, height: 8 },
    <Path
      d={softShape(
        [
          [0.2, 0.4],
          [4.8, 4],
          [0.2, 7.6],
        ],
        0.7,
      )}
      fill={INK}
      fillOpacity={0.75}
    />,
  ),
);

export const ArrowRightIcon = drawing(
  { width: 20, height: 20, viewBox: '0 0 20 20' },
  <Line of="arrowFront" size={20} width={2} stroke={custom.orange} />,
);

export const FallbackArrowIcon = drawing(
  { width: 20, height: 20 },
  <Line of="arrowBack" size={20} width={2} stroke={custom.grey60} opacity={0.9} />,
);

export const ChervonRight = memo(function ChervonRight(props: SurfaceProps) {
  return (
    <Surface width={7} height={12} {...props}>
      <Line
        of="chevronRight"
        size={15}
        x={-4}
        y={-1.5}
        width={1.8}
        stroke={props.fillColor || '#fff'}
        opacity={props.opacity || 0.6}
      />
    </Surface>
  );
});

// Searching, sharing, help

export function SearchIcon(props: SurfaceProps) {
  return (
    <Surface width={18} height={18} {...props}>
      <Line of="search" size={18} width={1.7} stroke={INK} strokeOpacity={props.opacity || 1} />
    </Surface>
  );
}

export function TiltedSearchIcon({ fontSize, ...rest }: SurfaceProps) {
  const side = Number(fontSize) || 18;
  return (
    <Surface width={side} height={side} {...rest}>
      <Line of="search" size={18} width={2} stroke="#E46D47" />
    </Surface>
  );
}

export const RoundedSearch = sizedDrawing({ width: 60, height: 60, viewBox: '0 0 60 60' }, name => (
  <>
    <Defs>
      <RadialGradient id={name}>
        <Stop offset={0.6} stopColor={INK} stopOpacity={0.1} />
        <Stop offset={1} stopColor={INK} stopOpacity={0} />
      </RadialGradient>
    </Defs>
    <Circle cx={30} cy={32.5} r={26} fill={`url(#${name})`} />
    <Circle cx={30} cy={30} r={18} fill="#fff" />
    <Circle cx={30} cy={30} r={17.5} stroke={INK} strokeOpacity={0.15} />
    <Line of="search" size={18} x={21} y={21} width={1.7} stroke={INK} strokeOpacity={0.6} />
  </>
));

export const ShareIcon = drawing(
  { width: 32, height: 32, viewBox: '0 0 32 32' },
  <>
    <Circle cx={16} cy={16} r={16} fill="#fff" />
    <Line of="share" size={18} x={7} y={6.5} width={1.7} stroke={custom.grey75} />
  </>,
);

export const ZoomIcon = drawing(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx={20} cy={20} r={19.5} fill="#fff" stroke={INK} strokeOpacity={0.15} />
    <Line of="expand" size={20} x={10} y={10} width={1.8} stroke={custom.grey75} />
  </>,
);

export const HelpFilledIcon = memo(function HelpFilledIcon(props: SurfaceProps) {
  return (
    <Surface width={12} height={11} {...props}>
      <Path
        d="M3 .3h6A2.7 2.7 0 0 1 11.7 3v2.6A2.7 2.7 0 0 1 9 8.3H6.4l-2.6 2.3a.5.5 0 0 1-.8-.4V8.3A2.7 2.7 0 0 1 .3 5.6V3A2.7 2.7 0 0 1 3 .3z"
        fill={props.fillColor || '#fff'}
      />
    </Surface>
  );
});
