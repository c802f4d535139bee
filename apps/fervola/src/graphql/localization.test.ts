import { localizedString, setDefaultTranslations } from './localization';

it('chooses between one and many, and fills in what it is given', () => {
  expect([0, 1, 2].map(count => localizedString('COMMON.guest', { count }))).toEqual([
    'guests',
    'guest',
    'guests',
  ]);
  expect(localizedString('BUYDEAL.min_error', { count: 1 })).toBe(
    'Minimum 1 seat is required to be added to complete your booking',
  );
  expect(
    localizedString('HOME.PaymentSuccessShortcut.bill_cleared_for', { rn: "Ca$$h & $&'s", l: 'B' }),
  ).toBe("Bill cleared for Ca$$h & $&'s, B");
});

it('takes over the known texts of the server’s first locale, and no others', () => {
  setDefaultTranslations(undefined);
  setDefaultTranslations({});
  setDefaultTranslations({
    hi: {
      ERROR: { DEFAULT_ERROR_TITLE: 'Oh!', UNKNOWN: 'x' },
      HOME: { Search: { ticker_array: ['a', 'b'] } },
      UNKNOWN: {},
    },
    en: { ERROR: { DEFAULT_ERROR_BUTTON_TEXT: 'x' } },
  });
  const error = localizedString('ERROR');
  expect(error).toMatchObject({ DEFAULT_ERROR_TITLE: 'Oh!', DEFAULT_ERROR_BUTTON_TEXT: 'Refresh' });
  expect(error).not.toHaveProperty('UNKNOWN');
  expect(localizedString('HOME.Search.ticker_array')).toEqual(['a', 'b', 'malls & landmarks', 'cuisines']);
});
