import { COLORS } from '@fervola/design/theme/colors';
import { Circle, Ellipse, G, Path } from '@platform/Svg';
import { memo } from 'react';
import { drawing } from './drawing';
import { softShape } from './shapes';

const INK = '#2F2433';

/** A lifted cover, and nothing under it. */
export const ErrorIcon = memo(
  drawing(
    { width: 120, height: 180 },
    <>
      <Path d="M60 14c34 0 54 26 54 62 0 38-18 64-54 64S6 114 6 76C6 40 26 14 60 14z" fill="#FFE4DF" />
      <Ellipse cx={60} cy={173} rx={40} ry={5} fill="#F0F0F5" />
      <G stroke={INK} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M60 136v34M44 172c4-5 10-7 16-7s12 2 16 7" />
        <Path d="M12 128h96v4c0 4-4 7-9 7H21c-5 0-9-3-9-7z" fill="#F89A4B" />
        <Path d="M92 127c-9-5-13-14-10-26 9 4 13 14 10 26z" fill="#0C5B4E" />
        <Path d="M93 127c-2-11 2-20 12-25 4 10 0 20-12 25z" fill="#1B7A63" />
        <Path d="M86 118h14l-2 10H88z" fill="#F2707D" />
        <Path d="M18 119h60c-1 5-7 8-14 8H32c-7 0-13-3-14-8z" fill="#FFFFFF" />
        <Path d="M38 108q-5-5 0-10t0-10M50 108q-5-5 0-10t0-10" stroke="#F2707D" />
        <G transform="translate(50 72) rotate(-16)">
          <Path d="M-33 0a33 31 0 0 1 66 0z" fill="#FFB3A3" />
          <Path d="M-38 0h76" strokeWidth={5} />
          <Path d="M-38 0h76" stroke="#F15C43" strokeWidth={2} />
          <Circle cx={0} cy={-35} r={4} fill="#F89A4B" />
          <Path d="M-22-6c1-9 6-15 13-17" stroke="#FFFFFF" strokeWidth={2.5} />
        </G>
        <Path d="M92 44l6-6M97 55h8M86 34l1-8" stroke="#F15C43" />
      </G>
    </>,
  ),
);

/** A bill that is paid at once, however slow the network. */
export const LiteModePayBillIcon = drawing(
  { width: 96, height: 96, viewBox: '0 0 96 96' },
  <>
    <Circle cx={48} cy={48} r={46} fill="#FFF0E6" />
    <Path
      d="M28 20a4 4 0 0 1 4-4h32a4 4 0 0 1 4 4v56l-6.7-5-6.6 5-6.7-5-6.7 5-6.6-5-6.7 5z"
      fill="#FFFFFF"
      stroke={INK}
      strokeWidth={2.5}
      strokeLinejoin="round"
    />
    <Path d="M38 29h20M38 38h20M38 47h9" stroke="#F89A4B" strokeWidth={3} strokeLinecap="round" />
    <Circle cx={68} cy={62} r={15} fill={COLORS.custom.orange} stroke="#FFF0E6" strokeWidth={3} />
    <Path
      d={softShape(
        [
          [70.5, 52],
          [61, 64.5],
          [67, 64.5],
          [65.5, 72.5],
          [75, 60],
          [69, 60],
        ],
        0.8,
      )}
      fill="#FFFFFF"
    />
  </>,
);
