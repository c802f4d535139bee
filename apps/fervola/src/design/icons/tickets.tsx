import { COLORS } from '@fervola/design/theme/colors';
import { G, Line, matrix, Path, Rect } from '@platform/Svg';
import { drawing, Surface, type SurfaceProps } from './drawing';

const { light, custom } = COLORS;

// The ticket's corners are as round as its notches.
const NOTCH = 'M0 3.5a10.5 10.5 0 0 1 0 21';

function Notch({ isMirrored, ...rest }: SurfaceProps & { isMirrored?: boolean }) {
  return (
    <Surface width={11} height={28} viewBox="0 0 11 28" {...rest}>
      <Path
        d={NOTCH}
        transform={isMirrored ? matrix(-1, 0, 0, 1, 11, 0) : undefined}
        fill={light.background_Secondary}
        stroke="rgba(2, 6, 12, 0.05)"
      />
    </Surface>
  );
}

export const LeftCutIcon = (props: SurfaceProps) => (
  <Notch style={{ position: 'absolute', left: 0 }} {...props} />
);
export const RightCutIcon = (props: SurfaceProps) => (
  <Notch isMirrored style={{ position: 'absolute', right: 0 }} {...props} />
);

export const DashedLineIcon = drawing(
  { width: 280, height: 2 },
  <Line
    x1={1}
    y1={1}
    x2="100%"
    y2={1}
    stroke={light.border_Secondary}
    strokeWidth={1.5}
    strokeDasharray="5 5"
  />,
);

/** The top left corner of a ticket; the other three are this one, turned. */
export const CornerIcon = drawing(
  { width: 20, height: 20, viewBox: '0 0 20 20' },
  <Path
    d="M1.5 18.5V9A7.5 7.5 0 0 1 9 1.5h9.5"
    stroke={custom.orange}
    strokeWidth={3}
    strokeLinecap="round"
  />,
);

const PAPERS = ['#F15C43', '#F1B500', '#1BA672', '#6541E4', '#F89A4B'];

/** Confetti over the whole width of a phone; a narrower surface shows its left end. */
export const ConfettiOverlay = drawing(
  { width: 100, height: 92 },
  Array.from({ length: 60 }, (_, index) => {
    // A step that scatters the pieces evenly, without visible rows.
    const x = 480 * ((index * 0.7549) % 1);
    const y = 92 * ((index * 0.5698) % 1);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: the papers never change places
      <G key={index} transform={`translate(${x} ${y}) rotate(${(index * 53) % 180})`}>
        {index % 3 ? (
          <Rect x={-3} y={-1.5} width={6} height={3} rx={0.8} fill={PAPERS[index % 5]} />
        ) : (
          <Path d="M-4 0q2-3 4 0t4 0" stroke={PAPERS[index % 5]} strokeWidth={1.6} strokeLinecap="round" />
        )}
      </G>
    );
  }),
);
