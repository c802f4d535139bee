import { Circle, Path, Rect } from '@platform/Svg';
import { COLORS } from '../theme/colors';
import { drawing } from './drawing';

const { background_Button_Primary, text_Button_Disabled } = COLORS.light;

/** The mark fills the top left 16 × 16. */
const FRAME = { width: 20, height: 20 };

export const RadioSelectedIcon = drawing(
  FRAME,
  <>
    <Circle cx={8} cy={8} r={7.25} stroke={background_Button_Primary} strokeWidth={1.5} />
    <Circle cx={8} cy={8} r={4.5} fill={background_Button_Primary} />
  </>,
);

export const RadioUnselectedIcon = drawing(
  FRAME,
  <Circle cx={8} cy={8} r={7.25} stroke={text_Button_Disabled} strokeOpacity={0.6} strokeWidth={1.5} />,
);

export const CheckedIcon = drawing(
  FRAME,
  <Path
    fillRule="evenodd"
    fill={background_Button_Primary}
    d="M4 0h8a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4zM3.5 8.5l3.3 3.3 5.8-6.3-1.5-1.4-4.4 4.8-1.8-1.8z"
  />,
);

export const UncheckedIcon = drawing(
  FRAME,
  <Rect
    x={0.75}
    y={0.75}
    width={14.5}
    height={14.5}
    rx={3.25}
    stroke={text_Button_Disabled}
    strokeOpacity={0.45}
    strokeWidth={1.5}
  />,
);
