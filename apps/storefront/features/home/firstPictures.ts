import { FIRST_ROWS } from './constants';
import type { HomeFeed } from './data/home';
import { BANNER_RATIO, bannerPicture } from './widgets/carousel/bannerPicture';
import { orderLogo } from './widgets/track/orderLogo';
import type { WidgetRecord } from './widgets/widgetRecord';

type Fields = Record<string, unknown>;
const firstOf = (list: unknown) => (Array.isArray(list) ? (list[0] as Fields | null) : null);

function firstPicture({ type, data }: WidgetRecord, windowWidth: number) {
  const { cards, widgets, aspectRatio } = (data ?? {}) as Fields;
  if (type === 'TRACK_WIDGET') return orderLogo(firstOf(cards)?.brandImage);
  if (type !== 'CAROUSEL_WIDGET') return;
  const banner = firstOf(widgets)?.data as Fields | undefined;
  return bannerPicture(banner?.link, windowWidth, Number(aspectRatio) || BANNER_RATIO);
}

type Picture = { id: string; width: number; height: number };

/** The pictures of the feed's first rows, to be fetched before they are drawn. */
export const firstPictures = ({ widgets }: HomeFeed, windowWidth: number) =>
  widgets
    .slice(0, FIRST_ROWS)
    .map(widget => firstPicture(widget, windowWidth))
    .filter(
      (picture): picture is Picture => typeof picture?.id === 'string' && !picture.id.endsWith('.json'),
    );
