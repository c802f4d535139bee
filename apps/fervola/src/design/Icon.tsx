import { GenericIcon } from '@foundation/icons/GenericIcon';
import { Circle, Path, Rect, Svg } from '@platform/Svg';
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Line } from './icons/Line';
import type { LINES } from './icons/lines';

export enum IconType {
  chevronDown = 0,
  chevronLeft = 1,
  chevronUp = 2,
  chevronRight = 3,
  close = 4,
  filter = 5,
  radioSelectedFilled16 = 6,
  radioUnselectedFilled16 = 7,
  searchUnfilled = 8,
  arrowBack = 9,
  Back24Unfilled = 10,
  checkboxSelectedFilled16 = 11,
  checkboxUnselectedDarkFilled16 = 12,
  tick = 13,
  clearLight = 14,
  arrowFront = 15,
  iosShare = 16,
}

type DrawingProps = { strokeColor?: string; fillColor?: string; testID?: string };

/** Icons drawn in the fill colour. */
const LINE_OF: Partial<Record<IconType, keyof typeof LINES>> = {
  [IconType.chevronDown]: 'chevronDown',
  [IconType.chevronLeft]: 'chevronLeft',
  [IconType.chevronUp]: 'chevronUp',
  [IconType.chevronRight]: 'chevronRight',
  [IconType.close]: 'cross',
  [IconType.filter]: 'filter',
  [IconType.searchUnfilled]: 'search',
  [IconType.arrowBack]: 'arrowBack',
  [IconType.tick]: 'tick',
  [IconType.arrowFront]: 'arrowFront',
  [IconType.iosShare]: 'share',
};

/** Marks that fill their square; each has one size. */
const MARKS: Partial<Record<IconType, (props: DrawingProps) => ReactNode>> = {
  [IconType.radioSelectedFilled16]: ({ fillColor }) => (
    <>
      <Circle cx={12} cy={12} r={10} stroke={fillColor} strokeWidth={2.5} />
      <Circle cx={12} cy={12} r={5} fill={fillColor} />
    </>
  ),
  [IconType.radioUnselectedFilled16]: ({ strokeColor }) => (
    <Circle cx={12} cy={12} r={10} stroke={strokeColor} strokeWidth={2} />
  ),
  [IconType.checkboxSelectedFilled16]: ({ fillColor }) => (
    <Path
      fillRule="evenodd"
      fill={fillColor}
      d="M6 1h12a5 5 0 0 1 5 5v12a5 5 0 0 1-5 5H6a5 5 0 0 1-5-5V6a5 5 0 0 1 5-5zM5.4 12.6l4.9 4.9 8.6-9.4-2.2-2-6.5 7.1-2.7-2.7z"
    />
  ),
  [IconType.checkboxUnselectedDarkFilled16]: ({ strokeColor }) => (
    <Rect x={2} y={2} width={20} height={20} rx={4} stroke={strokeColor} strokeWidth={2} />
  ),
  [IconType.clearLight]: ({ fillColor }) => (
    <Path
      fillRule="evenodd"
      fill={fillColor}
      d="M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zM7.8 9.2l1.4-1.4 2.8 2.8 2.8-2.8 1.4 1.4-2.8 2.8 2.8 2.8-1.4 1.4-2.8-2.8-2.8 2.8-1.4-1.4 2.8-2.8z"
    />
  ),
};

/** Small icons need a bolder line to look as strong as large ones. */
const lineWidth = (size: number) => 1 + size / 24;

const FIXED_SIZE = 16;
const FIXED = new Set([
  IconType.radioSelectedFilled16,
  IconType.radioUnselectedFilled16,
  IconType.checkboxSelectedFilled16,
  IconType.checkboxUnselectedDarkFilled16,
]);

// Kept by type and size: React would mount a component made on each render anew.
const drawings = new Map<string, ComponentType<DrawingProps>>();

function drawingOf(type: IconType, size: number) {
  const key = `${type}/${size}`;
  const known = drawings.get(key);
  if (known) return known;

  const mark = MARKS[type];
  const line = LINE_OF[type];
  if (!mark && !line) return undefined;
  const drawing = (props: DrawingProps) => (
    <Svg width={size} height={size} viewBox={mark && '0 0 24 24'} fill="none" testID={props.testID}>
      {mark?.(props)}
      {line && <Line of={line} size={size} width={lineWidth(size)} stroke={props.fillColor} />}
    </Svg>
  );
  drawings.set(key, drawing);
  return drawing;
}

type Props = Omit<ComponentProps<typeof GenericIcon>, 'Icon'> & {
  type?: IconType;
  size?: number;
  styles?: StyleProp<ViewStyle>;
};

/** One of the app's line icons, in colours of the theme; nothing for a type that has no drawing. */
export function Icon({ type, size, styles, ...rest }: Props) {
  if (!size || type === undefined) return null;
  const drawing = drawingOf(type, FIXED.has(type) ? FIXED_SIZE : size);
  if (!drawing) return null;
  return (
    <GenericIcon
      testID="icon"
      style={styles}
      fillColor="text_High_Emphasis"
      strokeColor="text_High_Emphasis"
      {...rest}
      Icon={drawing}
    />
  );
}
