import type { Journey } from '../Journey.ts';
import { button, field, fill, inTurn, press, storefront, text } from './steps.ts';

const SEARCH = field('Search for your delivery address');

export const ADDRESSES: Journey[] = [
  {
    name: 'address: add one by its name',
    open: storefront('brenzo://doriv/store/kiln-and-co'),
    steps: [
      { sees: text('to - 560038') },
      { does: press(text('to - 560038')), sees: text('Add New Address') },
      { does: press(text('Add New Address')), sees: SEARCH },
      { does: fill(SEARCH, 'lakeside'), sees: text('Lakeside Towers') },
      { does: press(text('Lakeside Towers')), sees: text(/^Lakeside Towers, \d+/) },
      { does: press(button('Select & Proceed')), sees: field('Complete address') },
      {
        does: inTurn(
          fill(field('Complete address'), 'Flat 4'),
          fill(field('Name your address'), 'Summer flat'),
          press(button('Save Address')),
        ),
        sees: text('to Summer flat - 560103'),
      },
    ],
    async truth({ ask }) {
      const { data } = await ask('/api/v1/users/addresses');
      const saved = (data as { displayName: string }[]).filter(
        ({ displayName }) => displayName === 'Summer flat',
      );
      return saved.length > 1 ? `saved ${saved.length} times` : '';
    },
  },
];
