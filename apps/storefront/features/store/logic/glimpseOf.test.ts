import { glimpseOf } from './glimpseOf';

const cta = { type: 'STORE_HOME', link: 'lune' };
const feed = (data: object) => ({ widgets: [{ id: 'a', type: 'ANY', data }] });

it.each([
  {
    name: 'its own record, and a card that knows more',
    answer: feed({
      cards: [
        { slug: 'lune', name: 'Lune', backgroundImage: 'cover' },
        { name: 'Lune', brandImage: 'logo', backgroundImage: 'offer', categories: ['Lamps'], cta },
      ],
    }),
    glimpse: { name: 'Lune', logo: 'logo', cover: 'cover', categories: ['Lamps'] },
  },
  {
    name: 'a product',
    answer: feed({ name: 'Lamp', slug: 'lune', storeName: 'Lune', storeLogo: 'logo', categories: ['Desk'] }),
    glimpse: { name: 'Lune', logo: 'logo' },
  },
  {
    name: 'a card with its name for a title',
    answer: { storeId: '42', title: 'Lune', image: 'logo', backgroundImage: 'cover', cta },
    glimpse: { name: 'Lune', logo: 'logo', cover: 'cover' },
  },
  { name: 'an offer that leads there', answer: feed({ title: 'Half price!', cta }), glimpse: undefined },
  { name: 'another store', answer: feed({ slug: 'sol', name: 'Sol' }), glimpse: undefined },
  { name: 'nothing', answer: null, glimpse: undefined },
])('learns of a store from $name', ({ answer, glimpse }) => {
  expect(glimpseOf('lune', answer)).toEqual(glimpse);
});
