import { generatePerfWidgetsData } from './generatePerfWidgetsData';
import { transformMetricsData } from './transformMetricsData';

it('shows figures that the server sends as null as none', () => {
  const metrics = { rating: null, ratingsCount: null, orders: null, followers: null } as never;
  expect(generatePerfWidgetsData(metrics).map(({ text }) => text)).toEqual([
    '0 (0)',
    '0 Order',
    '0 Love this',
  ]);
});

it('leaves out a figure without a source, and only that one', () => {
  const metrics = [{ header: 3 }, null, { type: 'GOOGLE_REVIEW', header: 4.8 }] as never;
  expect(transformMetricsData(metrics).map(({ header }) => header)).toEqual(['4.8']);
});
