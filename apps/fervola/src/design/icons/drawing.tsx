import { Svg, type SvgProps } from '@platform/Svg';
import { type ReactNode, useId } from 'react';
import type { DrawingProps } from './SvgIcon';

type Frame = { width: number | string; height: number; viewBox?: string };

/** Gradients carry the given name, as a browser looks names up in the whole page. */
type Shapes = ReactNode | ((name: string) => ReactNode);

export type SurfaceProps = SvgProps & DrawingProps;

/** Accepts every caller's props, and drops the colours: only drawings that read them need them. */
export function Surface({
  strokeColor: _stroke,
  fillColor: _fill,
  gradient: _gradient,
  ...rest
}: SurfaceProps) {
  return <Svg fill="none" {...rest} />;
}

function Drawn({ shapes }: { shapes: Shapes }) {
  const name = useId();
  return typeof shapes === 'function' ? shapes(name) : shapes;
}

/** A drawing on a `Surface`. */
export const drawing = (frame: Frame, shapes: Shapes) => (props: SurfaceProps) => (
  <Surface {...frame} {...props}>
    <Drawn shapes={shapes} />
  </Surface>
);

/** Props of a drawing that ignores the colours and the test id that `SvgIcon` hands to all. */
export type SizeProps = DrawingProps & { width?: number; height?: number };

/** A drawing that takes a size and nothing else. */
export const sizedDrawing =
  (frame: Frame, shapes: Shapes) =>
  ({ width, height }: SizeProps) => (
    <Svg {...frame} width={width || frame.width} height={height || frame.height} fill="none">
      <Drawn shapes={shapes} />
    </Svg>
  );

/** A drawing that takes no props. */
export const fixedDrawing = (frame: Frame, shapes: Shapes) => () => (
  <Svg {...frame} fill="none">
    <Drawn shapes={shapes} />
  </Svg>
);
