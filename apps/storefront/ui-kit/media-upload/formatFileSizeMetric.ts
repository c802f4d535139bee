const UNITS = ['bytes', 'kB', 'MB', 'GB', 'TB'];

/** Formats a size in steps of 1000: 1536000 → "1.54 MB". */
export function formatFileSizeMetric(bytes: number): string {
  const size = Math.abs(bytes);
  if (Number.isNaN(size)) return 'Invalid file size';
  if (size === 0) return '0 bytes';
  const step = Math.min(Math.floor(Math.log10(size) / 3), UNITS.length - 1);
  return `${Math.round((size / 1000 ** step) * 100) / 100} ${UNITS[step]}`;
}
