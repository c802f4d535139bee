import type { StyleProp, ViewStyle } from 'react-native';

/** A call to action: the target of a press. */
export type CtaRecord = {
  /** "STORE_HOME", "COLLECTION", "PRODUCT_PAGE", "ORDER_DETAILS"; others lead nowhere by themselves. */
  type?: string;
  /** The slug or id of the target. */
  link?: string;
  /** The label of the call to action. */
  text?: string;
  /** Added by the app: the store for analytics. */
  storeId?: string;
  /** Added by the app: runs first, even when the call leads nowhere. */
  onCtaClick?: () => void;
};

export type WidgetTheme = {
  /** "IMAGE", "VIDEO" or "COLOR". */
  backgroundType?: string;
  backgroundLink?: string;
  backgroundOverlayColor?: string;
  backgroundColor?: string;
  color?: string;
  buttonBackgroundColor?: string;
  buttonTextColor?: string;
};

type AnalyticsPayload = { category: string; label?: string; value?: number; context?: string };

/** One entry of a server-driven list. Only `id` and `type` are sure to be there. */
export type WidgetRecord<Data = unknown> = {
  id: string;
  type: string;
  title?: string;
  subtitle?: string;
  label?: string;
  size?: string;
  theme?: WidgetTheme;
  cta?: CtaRecord;
  ctas?: CtaRecord[];
  context?: { subType?: string };
  analytics?: { clickEventData?: AnalyticsPayload; impressionEventData?: AnalyticsPayload };
  /** The data, which depends on the type. */
  data?: Data;
};

/** What a list provides to its widgets; each list sets what it has. */
export type ListServices = {
  style?: StyleProp<ViewStyle>;
  widgetIndex?: number;
  layoutWidth?: number;
  scrollPos?: number;
  isVisible?: boolean;
  /** Scrolls the home to this height of the screen; 0 leads to the top. */
  scrollToIndex?: (y: number) => void;
  index?: number;
  onSearchWidgetPress?: () => void;
};

export type WidgetProps<Data = unknown> = ListServices & { widgetDetails: WidgetRecord<Data> };
