export type MediaRequest = {
  kind: 'image' | 'video';
  id: string;
  width?: number;
  height?: number;
  /** As "#rrggbb". */
  tint?: string;
};

const STEP = /^(?:(?:co|e|w|h|c|r|q|fl|f|dpr|br|g|ar|so|vc|b|l|o)_[^,/]+)(?:,[a-z]+_[^,/]+)*$/;

/**
 * Parses "…/image/upload/w_96,h_96,c_fit/f_webp/v12/IMAGE/kiln/mug-1". Without an upload part, the whole path
 * is the id.
 */
export function parseMediaPath(path: string): MediaRequest {
  const [, kind = 'image', rest = path] = path.match(/(?:^|\/)(image|video|raw)\/upload\/(.*)$/) ?? [];
  const parts = rest.split('/').filter(Boolean);
  const steps: string[] = [];
  while (parts.length > 1 && STEP.test(parts[0] ?? '')) steps.push(...(parts.shift() ?? '').split(','));
  if (/^v\d+$/.test(parts[0] ?? '') && parts.length > 1) parts.shift();
  if (parts[0] === 'kivo-assets') parts.shift();

  const partOf = (name: string) =>
    steps.findLast(step => step.startsWith(`${name}_`))?.slice(name.length + 1);
  const lengthOf = (name: string) => {
    const length = Math.round(Number(partOf(name)));
    return length > 0 ? Math.min(length, 4000) : undefined;
  };
  const tint = partOf('co')?.match(/^rgb:([\da-f]{6})/i)?.[1];
  return {
    kind: kind === 'video' ? 'video' : 'image',
    id: parts.join('/'),
    width: lengthOf('w'),
    height: lengthOf('h'),
    tint: tint && `#${tint}`,
  };
}
