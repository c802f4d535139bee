import { type LinearGradientProps, LinearGradient as NativeGradient } from '@platform/LinearGradient';
import type { ColorValue, ViewProps } from 'react-native';

export enum GradientVariant {
  horizontal = 'horizontal',
  vertical = 'vertical',
}

type Props = ViewProps & {
  colors: readonly ColorValue[];
  gradientType?: GradientVariant;
  /** In degrees, clockwise from upwards; 0 lets `gradientType` decide the direction. */
  angle?: number;
  overrideProps?: Partial<Omit<LinearGradientProps, 'colors'>>;
};

type Line = Pick<LinearGradientProps, 'start' | 'end'>;

const LINES: Record<GradientVariant, Line> = {
  horizontal: { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } },
  vertical: { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 } },
};

function lineAt(angle: number): Line {
  const radians = (angle * Math.PI) / 180;
  const x = Math.sin(radians) / 2;
  const y = -Math.cos(radians) / 2;
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y } };
}

export function LinearGradient({
  colors,
  gradientType = GradientVariant.vertical,
  angle = 0,
  overrideProps,
  ...rest
}: Props) {
  // A server's gradient may have fewer than the two colours that the view insists on.
  const [first = 'transparent', second = first, ...others] = colors;
  return (
    <NativeGradient
      {...rest}
      {...(angle ? lineAt(angle) : LINES[gradientType])}
      {...overrideProps}
      colors={[first, second, ...others]}
    />
  );
}
