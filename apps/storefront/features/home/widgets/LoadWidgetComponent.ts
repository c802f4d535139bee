import type { ComponentType } from 'react';
import { Masthead } from '../components/masthead/Masthead';
import { CarouselWidget } from './carousel/CarouselWidget';
import { CarouselWidgetV2 } from './carousel-v2/CarouselWidgetV2';
import { CollectionWidget } from './collection/CollectionWidget';
import { CollectionHeaderWidget } from './collection-header/CollectionHeaderWidget';
import { DividerWidget } from './divider/DividerWidget';
import { ExploreMoreDorivWidget } from './explore-more/ExploreMoreDorivWidget';
import { FollowWidget } from './follow/FollowWidget';
import { GridWidget } from './grid/GridWidget';
import { HorizontalImageStripWidget } from './image-strip/HorizontalImageStripWidget';
import { IntroductionWidget } from './introduction/IntroductionWidget';
import { KeywordsWidget } from './keywords/KeywordsWidget';
import { LargeStoreWidget } from './large-store/LargeStoreWidget';
import { MediaCollectionWidget } from './media-collection/MediaCollectionWidget';
import { ProductWidget } from './product/ProductWidget';
import { ReferralWidget } from './referral/ReferralWidget';
import { SpotlightWidget } from './spotlight/SpotlightWidget';
import { StackWidget } from './stack/StackWidget';
import { StoreWidget } from './store/StoreWidget';
import { TrackWidget } from './track/TrackWidget';
import type { WidgetProps } from './widgetRecord';

type Widget = ComponentType<WidgetProps>;

/** The widgets by type. Each module is loaded when its first widget is drawn. */
const WIDGETS = {
  DIVIDER_WIDGET: () => DividerWidget,
  HEADER_WIDGET: () => CollectionHeaderWidget,
  STACK_WIDGET: () => StackWidget,
  STORE_WIDGET: () => StoreWidget,
  LARGE_STORE_WIDGET: () => LargeStoreWidget,
  REFERRAL_WIDGET: () => ReferralWidget,
  MEDIA_COLLECTION_WIDGET: () => MediaCollectionWidget,
  SPOTLIGHT_WIDGET: () => SpotlightWidget,
  GRID_WIDGET: () => GridWidget,
  COLLECTION_WIDGET: () => CollectionWidget,
  EXPLORE_WIDGET: () => ExploreMoreDorivWidget,
  FOLLOW_WIDGET: () => FollowWidget,
  INTRODUCTION_WIDGET: () => IntroductionWidget,
  CAROUSEL_WIDGET: () => CarouselWidget,
  HORIZONTAL_IMAGE_STRIP_WIDGET: () => HorizontalImageStripWidget,
  SEARCH_BAR_WIDGET: () => Masthead,
  PRODUCT_WIDGET: () => ProductWidget,
  KEYWORDS_WIDGET: () => KeywordsWidget,
  CAROUSEL_WIDGET_V2: () => CarouselWidgetV2,
  TRACK_WIDGET: () => TrackWidget,
} satisfies Record<string, () => ComponentType<never>>;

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
