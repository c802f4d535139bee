import type { Color } from '@storefront/design/theme/colorOf';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LoadWidgetComponent } from './LoadWidgetComponent';
import type { ListServices, WidgetProps, WidgetRecord } from './widgetRecord';

type Props = ListServices & {
  widgetType: string;
  widgetData: WidgetRecord;
  dividerContainerStyle?: StyleProp<ViewStyle>;
};

/** Draws one widget of a server-driven list, or nothing when its type is unknown. */
export function BaseWidget({ widgetType, widgetData, dividerContainerStyle, ...services }: Props) {
  const Widget = LoadWidgetComponent(widgetType) as
    | ComponentType<WidgetProps & { color?: Color }>
    | undefined;
  if (!Widget) return null;
  if (widgetType === 'DIVIDER_WIDGET') {
    return (
      <View style={dividerContainerStyle}>
        <Widget widgetDetails={widgetData} style={services.style} color="color-basic-15" />
      </View>
    );
  }
  return (
    <WidgetBoundary key={widgetData.id} record={widgetData}>
      <Widget widgetDetails={widgetData} {...services} />
    </WidgetBoundary>
  );
}
