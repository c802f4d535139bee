import type { ComponentType } from 'react';
import type { WidgetProps } from './widgetRecord';

type Widget = ComponentType<WidgetProps>;

/** Every widget by its type; its module is read when the first of its kind is drawn. */
const WIDGETS = {
  DIVIDER_WIDGET: () => require('./divider/DividerWidget').DividerWidget,
  HEADER_WIDGET: () => require('./collection-header/CollectionHeaderWidget').CollectionHeaderWidget,
  STACK_WIDGET: () => require('./stack/StackWidget').StackWidget,
  STORE_WIDGET: () => require('./store/StoreWidget').StoreWidget,
  LARGE_STORE_WIDGET: () => require('./large-store/LargeStoreWidget').LargeStoreWidget,
  REFERRAL_WIDGET: () => require('./referral/ReferralWidget').ReferralWidget,
  MEDIA_COLLECTION_WIDGET: () => require('./media-collection/MediaCollectionWidget').MediaCollectionWidget,
  SPOTLIGHT_WIDGET: () => require('./spotlight/SpotlightWidget').SpotlightWidget,
  GRID_WIDGET: () => require('./grid/GridWidget').GridWidget,
  COLLECTION_WIDGET: () => require('./collection/CollectionWidget').CollectionWidget,
  EXPLORE_WIDGET: () => require('./explore-more/ExploreMoreDorivWidget').ExploreMoreDorivWidget,
  FOLLOW_WIDGET: () => require('./follow/FollowWidget').FollowWidget,
  INTRODUCTION_WIDGET: () => require('./introduction/IntroductionWidget').IntroductionWidget,
  CAROUSEL_WIDGET: () => require('./carousel/CarouselWidget').CarouselWidget,
  HORIZONTAL_IMAGE_STRIP_WIDGET: () =>
    require('./image-strip/HorizontalImageStripWidget').HorizontalImageStripWidget,
  SEARCH_BAR_WIDGET: () => require('../masthead/MainHeader').MainHeader,
  PRODUCT_WIDGET: () => require('./product/ProductWidget').ProductWidget,
  KEYWORDS_WIDGET: () => require('./keywords/KeywordsWidget').KeywordsWidget,
  CAROUSEL_WIDGET_V2: () => require('./carousel-v2/CarouselWidgetV2').CarouselWidgetV2,
  TRACK_WIDGET: () => require('./track/TrackWidget').TrackWidget,
} satisfies Record<string, () => Widget>;

const loaded = new Map<string, Widget>();

/** The component that draws a type of widget; nothing for a type that this version doesn't know. */
export function LoadWidgetComponent(type: string): Widget | undefined {
  let widget = loaded.get(type);
  if (!widget && Object.hasOwn(WIDGETS, type)) {
    widget = WIDGETS[type as keyof typeof WIDGETS]() as Widget;
    loaded.set(type, widget);
  }
  return widget;
}
