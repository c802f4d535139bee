import { formatFileSizeMetric } from './formatFileSizeMetric';

it.each([
  [0, '0 bytes'],
  [1, '1 bytes'],
  [999, '999 bytes'],
  [1000, '1 kB'],
  [1023, '1.02 kB'],
  [1_536_000, '1.54 MB'],
  [4_000_000, '4 MB'],
  // The unit is chosen before the rounding.
  [999_999, '1000 kB'],
  [-2048, '2.05 kB'],
  [10 ** 15, '1000 TB'],
  [Number.NaN, 'Invalid file size'],
])('writes %d as "%s"', (bytes, text) => expect(formatFileSizeMetric(bytes)).toBe(text));
