import { matrix, Path, type PathProps } from '@platform/Svg';
import { LINES } from './lines';

type Props = Omit<PathProps, 'd' | 'width' | 'x' | 'y'> & {
  of: keyof typeof LINES;
  /** The side of the icon's square, and its upper left corner. */
  size: number;
  x?: number;
  y?: number;
  /** The stroke's width. */
  width?: number;
};

/** One of the family's lines, with the given stroke whatever the icon's size. */
export function Line({ of, size, x = 0, y = 0, width = 1.5, ...rest }: Props) {
  const scale = size / 24;
  return (
    <Path
      d={LINES[of]}
      transform={matrix(scale, 0, 0, scale, x, y)}
      strokeWidth={width / scale}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...rest}
    />
  );
}
