import type { WidgetRecord } from '../widgets/widgetRecord';

const UNDER_HEADER = [
  'INTRODUCTION_WIDGET',
  'FOLLOW_WIDGET',
  'SPOTLIGHT_WIDGET',
  'HEADER_WIDGET',
  'EXPLORE_WIDGET',
];

/** Whether the feed begins with a widget that reaches up under a transparent header. */
export const isFloatingHeader = ([first]: readonly WidgetRecord[]) =>
  first !== undefined && UNDER_HEADER.includes(first.type);
