import { firstPictures } from './firstPictures';

const banners = (...links: unknown[]) => ({ widgets: links.map(link => ({ data: { link } })) });

it.each([
  { name: 'the first banner', type: 'CAROUSEL_WIDGET', data: banners('a', 'b'), asks: [['a', 390, 362.7]] },
  {
    name: 'a banner of another shape',
    type: 'CAROUSEL_WIDGET',
    data: { ...banners('a'), aspectRatio: 0.5 },
    asks: [['a', 390, 195]],
  },
  { name: 'no animation', type: 'CAROUSEL_WIDGET', data: banners('a.json'), asks: [] },
  {
    name: 'the logo of the latest order',
    type: 'TRACK_WIDGET',
    data: { cards: [{ brandImage: 'logo' }] },
    asks: [['logo', 42, 42]],
  },
  { name: 'nothing for broken records', type: 'CAROUSEL_WIDGET', data: { widgets: [null] }, asks: [] },
  { name: 'nothing for a widget without data', type: 'CAROUSEL_WIDGET', asks: [] },
])('asks for $name', ({ name, asks, ...widget }) => {
  const pictures = firstPictures({ widgets: [{ id: name, ...widget }] }, 390);
  expect(pictures.map(({ id, width, height }) => [id, width, height])).toEqual(
    asks.map(([id, width, height]) => [id, width, expect.closeTo(Number(height))]),
  );
});
