import { type HomeRow, headingPositions } from './homeRow';

it('gives each row the position of the heading above it', () => {
  const heading = 'GridWidget_TextBoxV2';
  const restaurant = 'MervanYelvoRestaurant';
  const rows = ['SearchBar', heading, restaurant, restaurant, heading, restaurant];
  const positions = headingPositions(rows.map(__typename => ({ __typename }) as HomeRow));
  expect(positions).toEqual([0, 2, 2, 2, 5, 5]);
});
