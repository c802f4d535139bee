import { englishTexts } from '@fervola/graphql/englishTexts';
import { getDealCartPopupContent } from './getDealCartPopupContent';

const TEXTS = englishTexts.PAYMENT['DEAL-CART'];

it.each([
  [undefined, undefined],
  [{ step: 'link', isRunning: true }, TEXTS.on_deal_status_loading],
  [{ step: 'order', isRunning: true }, TEXTS.on_booking_status_loading],
  [{ step: 'link', statusCode: 0, errorCodes: [0, 7] }, undefined],
  [{ step: 'link', statusCode: 5, errorCodes: [7] }, undefined],
  [{ step: 'link', statusCode: 5 }, undefined],
  [{ step: 'cart', statusCode: 7, errorCodes: [7], statusMessage: 'Gone' }, 'Gone'],
  [{ step: 'order', statusCode: 7, errorCodes: [7], statusMessage: null }, TEXTS.on_error_title],
  [{ step: 'order', statusCode: 7, errorCodes: [7], statusMessage: '' }, ''],
] as const)('says of %j: %s', (result, title) => {
  expect(getDealCartPopupContent(result, TEXTS)?.title).toBe(title);
});
