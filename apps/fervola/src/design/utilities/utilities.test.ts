import { logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { DEAL_DETAILS_DEEPLINK } from '@fervola/shell/constants';
import { PixelRatio } from 'react-native';
import { getImageWidthForImagesUsingBucket, getPixelRatio } from '../media/mediaWidth';
import { getDealCategoryFromDeepLink, getOrderIDFromDeepLink } from './bookingLink';
import { getTextColor } from './getTextColor';
import { getVariant } from './getVariant';
import { lightenColor } from './lightenColor';

jest.mock('@fervola/shell/analytics/logging');

it.each([
  { variant: 'secondary', isDisabled: true, color: 'text_Button_Disabled' },
  { variant: 'positive', color: 'text_Button_Primary' },
  { variant: 'secondary', color: 'text_Button_Secondary' },
  { variant: 'outlined', color: 'text_Button_Tertiary' },
  { variant: undefined, color: 'text_Button_Tertiary' },
])('labels a button "$variant" in $color', ({ variant, isDisabled, color }) => {
  expect(getTextColor(variant, isDisabled)).toBe(color);
});

it.each([
  { variant: '', drawn: 'header_H5', reports: [] },
  { variant: 'V1.body.B3.Reg', drawn: 'V1.body.B3.Reg', reports: [] },
  { variant: 'body_B2_Med', drawn: 'body_B2_Med', reports: [] },
  { variant: 'V9.body', drawn: 'header_H5', reports: [['Variant', 'V9.body', 'Variant is not valid']] },
  { variant: 'toString', drawn: 'header_H5', reports: [['Variant', 'toString', 'Variant is not valid']] },
])('draws the server\'s variant "$variant" as $drawn', ({ variant, drawn, reports }) => {
  const report = jest.mocked(logNRCustomFervolaEvent).mockClear();
  expect(getVariant(variant, 'header_H5')).toBe(drawn);
  expect(report.mock.calls).toEqual(reports);
});

it.each([
  { link: 'dovezuzavozo://deal-detail/482?dealCategory=RESERVATION', id: '482', category: 'RESERVATION' },
  { link: 'dovezuzavozo://deal-detail/482', id: '482', category: '' },
  { link: 'dovezuzavozo://bookings?dealCategory=', id: '', category: '' },
  { link: '', id: '', category: '' },
])('reads order "$id" and category "$category" off "$link"', ({ link, id, category }) => {
  expect(getOrderIDFromDeepLink(link, DEAL_DETAILS_DEEPLINK)).toBe(id);
  expect(getDealCategoryFromDeepLink(link)).toBe(category);
});

it.each([
  ['#000000', 50, '#808080'],
  ['#FFFFFF', 30, '#ffffff'],
  ['#02060C', 25, '#414449'],
  ['#02060C99', 25, '#414449'],
])('lightens %s by %d % to %s', (color, percent, lighter) => {
  expect(lightenColor(color, percent)).toBe(lighter);
});

it.each([
  [0, 50],
  [49.9, 50],
  [50, 100],
  [150, 300],
  [699, 700],
  [1080, 1080],
])('asks for a medium %d wide at %d', (width, asked) => {
  expect(getImageWidthForImagesUsingBucket(width)).toBe(asked);
});

it.each([
  [0.75, 2.5],
  [1, 1.5],
  [1.5, 2],
  [2.625, 2.5],
  [3.5, 2.5],
])('takes a pixel ratio of %d for %d', (ratio, taken) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio);
  expect(getPixelRatio()).toBe(taken);
});

it.each([
  { width: 375, size: 24.5, scaled: 24 },
  { width: 375, size: 0.5, scaled: 0.5 },
  { width: 360, size: 10, scaled: 9 },
  { width: 412, size: 120, scaled: 131 },
])('scales $size to $scaled on a window $width wide', ({ width, size, scaled }) => {
  jest.isolateModules(() => {
    jest.doMock('@fervola/shell/constants', () => ({ WINDOW_WIDTH: width }));
    expect(require('../theme/scaleSize').scaleSize(size)).toBe(scaled);
  });
});
