import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { offerCardProps, showOfferDetails } from './showOfferDetails';

describe('what an offer card says', () => {
  it.each([
    { name: 'kind and title', offer: { type: 'FLAT', title: '12% Off*' }, title: 'FLAT 12% Off*' },
    { name: 'a title alone', offer: { title: '12% Off*' }, title: ' 12% Off*' },
    {
      name: 'the description and its condition, adjoining',
      offer: { subtitle: 'GET10', adjoiningSubtext: 'ABOVE ₹122', description: 'Ten off' },
      isAdjoining: true,
      title: 'Ten off',
      couponCode: 'GET10 | ABOVE ₹122',
    },
  ])('$name', ({ offer, isAdjoining, title, couponCode }) => {
    expect(offerCardProps(offer, isAdjoining)).toMatchObject({ title, ...(couponCode && { couponCode }) });
  });
});

it('lets the caller go on at once when there is nothing to open', () => {
  const open = jest.spyOn(BottomSheetUtils, 'openModal');
  const goOn = jest.fn();
  showOfferDetails({ description: '' }, goOn, true);
  expect(open).not.toHaveBeenCalled();
  expect(goOn).toHaveBeenCalled();
});
