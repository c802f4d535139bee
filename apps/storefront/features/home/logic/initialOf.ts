const DEFAULT = 'D';

/** Stands for a shopper without a picture. */
export const initialOf = (name: string | null | undefined) =>
  [...(name ?? '').trim()][0]?.toUpperCase() ?? DEFAULT;
