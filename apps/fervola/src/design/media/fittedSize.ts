export type Size = { width: number; height: number };

/** The height when the caller asks for none. */
export const DEFAULT_HEIGHT = 20;

/**
 * The size at which a picture is drawn: a side that wasn't asked for follows from the picture's own
 * proportions.
 */
export function fittedSize({ width, height }: Size, natural?: Size): Size {
  if (!natural?.width || !natural.height) return { width, height };
  const shape = natural.width / natural.height;
  if (width && (!height || height === DEFAULT_HEIGHT)) return { width, height: width / shape };
  return { width: width || height * shape, height };
}
