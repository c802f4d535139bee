import { Path } from '@platform/Svg';

export type DashesProps = {
  size: number;
  /** The colour of the dashes that the time hasn't passed yet. */
  color: string;
  remainingShare: number;
  numberOfDashes?: number;
  /** The number of long dashes. */
  biggerDashNumber?: number;
  dashesColor?: string;
};

const OUTER = 2;
const LONG = 14;
const SHORT = 10;

/** The marks of a clock face. */
export function Dashes({
  size,
  color,
  remainingShare,
  numberOfDashes = 60,
  biggerDashNumber = 4,
  dashesColor = '#F0F0F5',
}: DashesProps) {
  const middle = size / 2;
  const marks = Array.from({ length: numberOfDashes }, (_, at) => {
    const isLong = biggerDashNumber > 0 && at % (numberOfDashes / biggerDashNumber) === 0;
    const angle = (2 * Math.PI * at) / numberOfDashes;
    const point = (depth: number) =>
      [middle + (middle - depth) * Math.sin(angle), middle - (middle - depth) * Math.cos(angle)].join(',');
    return {
      isLit: at / numberOfDashes < remainingShare,
      line: `M${point(OUTER)}L${point(isLong ? LONG : SHORT)}`,
    };
  });
  const drawn = (isLit: boolean) =>
    marks
      .filter(mark => mark.isLit === isLit)
      .map(({ line }) => line)
      .join('');
  return (
    <>
      <Path d={drawn(false)} stroke={dashesColor} strokeWidth={1} strokeLinecap="round" />
      <Path d={drawn(true)} stroke={color} strokeWidth={1} strokeLinecap="round" />
    </>
  );
}
