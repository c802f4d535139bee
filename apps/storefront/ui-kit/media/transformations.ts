import { Children, type ComponentType, isValidElement, type ReactNode } from 'react';

export const IK_QUALITY_FORMAT = { LOW: 'low', ECO: 'eco', GOOD: 'good', BEST: 'best' } as const;

/** One transformation that a media service applies to a picture or video. */
export type Transformation = {
  /** "#" and digits, an rgb() or rgba() colour, or a colour word. */
  color?: string;
  width?: number | string;
  height?: number | string;
  crop?: string;
  round?: number | string;
  quality?: number;
  qualityAuto?: boolean | string;
  format?: string;
  dpr?: number;
  bitrate?: number | string;
  preview?: boolean | { duration: number };
};

type Service = { autoQuality: (level: string | true) => string; defaultFormat?: string };

const CLOUDINARY: Service = { autoQuality: level => (level === true ? 'q_auto' : `q_auto:${level}`) };
const IMAGE_KIT: Service = {
  autoQuality: level => `fl_lossy,q_auto:${level === true ? IK_QUALITY_FORMAT.ECO : level}`,
  defaultFormat: 'auto',
};

function colorDigits(color: string) {
  if (color.startsWith('#')) return `rgb:${color.slice(1)}`;
  if (!color.startsWith('rgb')) return color;

  const parts = color.match(/[\d.]+%?/g) ?? [];
  const bytes = parts.map((part, at) => {
    const isShare = part.endsWith('%');
    const value = Number.parseFloat(part);
    if (isShare) return Math.round((value / 100) * 255);
    return Math.round(at === 3 ? value * 255 : value);
  });
  if (bytes.length < 3 || bytes.some(byte => !(byte <= 255))) throw new Error(`Not a colour: ${color}`);
  return `rgb:${bytes.map(byte => byte.toString(16).padStart(2, '0')).join('')}`;
}

/** A size that isn't a number, such as "100%", is left out. */
const size = (value: number | string | undefined) => Number(value) || undefined;

function writeStep(step: Transformation, { autoQuality, defaultFormat }: Service) {
  const { color, crop, round, quality, qualityAuto, dpr, bitrate, preview } = step;
  const width = size(step.width);
  const height = size(step.height);
  const format = step.format || defaultFormat;
  const parameters = [
    color && `co_${colorDigits(color)},e_colorize:100`,
    width && `w_${width}`,
    height && `h_${height}`,
    crop && `c_${crop}`,
    round && `r_${round}`,
    quality ? `q_${quality}` : qualityAuto && autoQuality(qualityAuto),
    format && `f_${format}`,
    dpr && `dpr_${dpr}`,
    bitrate && `br_${bitrate}`,
    preview && (preview === true ? 'e_preview' : `e_preview:duration_${preview.duration}`),
  ];
  return parameters.filter(Boolean).join(',');
}

export type Transformations = Transformation | Transformation[];

const write = (steps: Transformations, service: Service) =>
  [steps]
    .flat()
    .map(step => writeStep(step, service))
    .filter(Boolean)
    .join('/');

export const getCloudinaryTransformation = (steps: Transformations) => write(steps, CLOUDINARY);
export const getImageKitTransformation = (steps: Transformations) => write(steps, IMAGE_KIT);

/** The transformations of the marker elements among a picture's children. */
function stepsOf(Marker: ComponentType<Transformation>, children: ReactNode): Transformation[] {
  return Children.toArray(children).flatMap(child =>
    isValidElement<Transformation>(child) && child.type === Marker ? [child.props] : [],
  );
}

export const getCloudinaryTransformationsFromChildren = stepsOf;
export const getImageKitTransformationsFromChildren = stepsOf;
