import { Svg, type SvgProps } from '@platform/Svg';
import { type ReactNode, useId } from 'react';
import type { DrawingProps } from './SvgIcon';

type Frame = { width: number | string; height: number; viewBox?: string };

/** Gradients carry the given name, as a browser looks names up in the whole page. */
type Shapes = ReactNode | ((name: string) => ReactNode);

export type SurfaceProps = SvgProps & DrawingProps;

/** Takes whatever the caller gives; colours mean something only to the drawings that read them. */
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

/** `SvgIcon` hands every drawing its colours and test id; these leave them aside. */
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
