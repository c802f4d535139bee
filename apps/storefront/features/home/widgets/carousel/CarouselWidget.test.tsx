import { passTime } from '@storefront/design/testing/passTime';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ViewableItemsContext, type ViewListener } from '@storefront/ui-kit/widgets/ViewableItemsContext';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { useCtaHandler } from '../useCtaHandler';
import { CarouselWidget } from './CarouselWidget';

jest.mock('@platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));
jest.mock('../useCtaHandler');
jest.useFakeTimers();

const openCta = jest.fn();
jest.mocked(useCtaHandler).mockReturnValue(openCta);
const clicked = jest.spyOn(Analytics, 'clickEvent').mockImplementation();
const scrolled = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();

let tell: ViewListener = () => {};
const feed = {
  onViewChange(listener: ViewListener) {
    tell = listener;
    return () => {};
  },
  onViewableItemsChanged() {},
};
const report = (id: string, isViewable: boolean) => act(async () => tell({ item: { id }, isViewable }));

const carousel = (widgets: unknown) => (
  <ViewableItemsContext value={feed}>
    <CarouselWidget widgetDetails={{ id: 'banners', type: 'CAROUSEL_WIDGET', data: { widgets } }} />
  </ViewableItemsContext>
);
const draw = (widgets: unknown) => renderWithTheme(carousel(widgets));
const banner = (id: string, link = `IMAGE/${id}`) => ({
  id,
  data: { link, cta: { type: 'COLLECTION', text: id } },
});
const picture = () => screen.container.queryAll(({ type }) => type === 'Image')[0] as never;

const layOut = async () => {
  const frame = screen.container.queryAll(({ props }) => props.style?.aspectRatio)[0] as never;
  await fireEvent(frame, 'layout', { nativeEvent: { layout: { width: 390 } } });
};

it('moves on once its picture is there and the feed has shown it, and then wherever it is', async () => {
  await draw([null, { id: 'empty' }, banner('sale'), banner('new')]);
  await layOut();
  scrolled.mockClear();

  await report('banners', true);
  await passTime(6000);
  expect(scrolled).not.toHaveBeenCalled();

  await fireEvent(picture(), 'loadEnd');
  await report('banners', false);
  await passTime(4900);
  expect(scrolled).not.toHaveBeenCalled();
  await passTime(200);
  expect(scrolled.mock.calls).toEqual([[{ offset: 390 }]]);
});

it('waits for the shopper to come to it', async () => {
  await draw([banner('sale'), banner('new')]);
  await layOut();
  scrolled.mockClear();
  await fireEvent(picture(), 'loadEnd');
  await report('another', true);
  await passTime(6000);
  expect(scrolled).not.toHaveBeenCalled();
});

it('opens what a banner leads to', async () => {
  await draw([banner('sale')]);
  await layOut();
  await fireEvent.press(screen.getByLabelText('sale'));
  expect(clicked).toHaveBeenCalledWith({ category: 'carousel-widget', label: 'sale', context: 'banners' });
  expect(openCta).toHaveBeenCalledWith({ type: 'COLLECTION', text: 'sale' });
});

it('opens what the same picture leads to in a newer feed', async () => {
  const old = banner('sale');
  const { rerender } = await draw([old]);
  const cta = { type: 'STORE_HOME', text: 'sale' };
  await rerender(carousel([{ ...old, data: { ...old.data, cta } }]));
  await fireEvent.press(screen.getByLabelText('sale'));
  expect(openCta).toHaveBeenLastCalledWith(cta);
});

it.each([[[]], [undefined], ['text']])('draws nothing for %j', async widgets => {
  await draw(widgets);
  expect(screen.toJSON()).toMatchObject({ children: [] });
});
