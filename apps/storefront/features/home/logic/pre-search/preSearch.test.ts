import type { WidgetRecord } from '../../widgets/widgetRecord';
import { transformCarouselWidgetV2 } from './transformCarouselWidgetV2';
import { transformPreSearchScreenServerResponse } from './transformPreSearchScreenServerResponse';

describe('a card of the carousel', () => {
  const card = (card: object) =>
    transformCarouselWidgetV2({
      id: 'w',
      type: 'CAROUSEL_WIDGET_V2',
      data: { cards: [{ id: 'other' }, { id: 'c', ...card }] },
    }).data.cards[1];

  it.each([
    {
      name: 'opens a store by its link',
      given: { entity: 'STORE', slug: 's', cta: { link: 'l' } },
      link: 'l',
    },
    { name: 'else by its slug', given: { entity: 'STORE', slug: 's' }, link: 's' },
    { name: 'else by its id', given: { entity: 'STORE' }, link: 'c' },
    { name: 'keeps an empty link', given: { entity: 'STORE', slug: 's', cta: { link: '' } }, link: '' },
  ])('$name', ({ given, link }) => {
    expect(card(given)?.cta).toEqual({ type: 'STORE_HOME', link });
  });

  it('has a picture and a place', () => {
    expect(card({ entity: 'PRODUCT', creatives: [] })).toMatchObject({
      creatives: [{ id: 'doriv/product_img_fallback' }],
      analytics: { clickEventData: { label: 'c', value: 2, context: 'w' } },
    });
  });
});

describe('before a search', () => {
  const widget = (type: string, rest: object = {}): WidgetRecord => ({ id: 'w', type, ...rest });
  const transformed = (record: WidgetRecord) =>
    transformPreSearchScreenServerResponse({ widgets: [record] }).widgets[0];

  it.each([
    { texts: ['a', 'b'], marqueeText: ['a'] },
    { texts: [''], marqueeText: [''] },
    { texts: undefined, marqueeText: ['Enter the exact brand name here'] },
  ])('the search bar of $texts shows $marqueeText', ({ texts, marqueeText }) => {
    const record = widget('SEARCH_BAR_WIDGET', { data: { marqueeText: texts, isInputEnabled: false } });
    expect(transformed(record)?.data).toEqual({ marqueeText, isInputEnabled: true });
  });

  it.each([
    { subType: 'PAST_SEARCHES', keywordIcon: 'History', category: 'recent-searches-widget' },
    { subType: undefined, keywordIcon: 'Trending', category: 'trending-searches-widget' },
  ])('keywords of $subType stand under $keywordIcon', ({ subType, keywordIcon, category }) => {
    expect(
      transformed(widget('KEYWORDS_WIDGET', { context: { subType }, data: { keywords: ['x'] } })),
    ).toMatchObject({
      data: { keywords: ['x'], keywordIcon },
      analytics: { clickEventData: { category } },
    });
  });

  it.each(['CAROUSEL_WIDGET_V2', 'NEW_WIDGET'])('leaves another %s as it is', type => {
    const record = widget(type, { context: { subType: 'OTHER' }, data: { cards: [] } });
    expect(transformed(record)).toBe(record);
  });
});
