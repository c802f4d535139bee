import { Analytics } from '@storefront/shell/analytics/Analytics';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { HOME_EVENTS } from '../events';
import { BaseWidget } from './BaseWidget';
import type { ListServices, WidgetRecord } from './widgetRecord';

type Props = Pick<ListServices, 'layoutWidth' | 'scrollPos' | 'isVisible'> & {
  item: WidgetRecord;
  index?: number;
  /** The widget is part of a stack, which sets the space around it. */
  isStackedWidget?: boolean;
};

/** A widget of a collection's list or of a stack: reports what comes into view and what is pressed. */
export const BaseWidgetModifier = memo(function BaseWidgetModifier({
  item,
  index = 0,
  isStackedWidget = false,
  ...services
}: Props) {
  const isStore = item.type === 'STORE_WIDGET' || item.type === 'LARGE_STORE_WIDGET';

  const widget = useMemo(() => {
    const { cta } = item;
    if (!cta) return item;
    const onCtaClick = () => Analytics.clickEvent(eventOf(item, index));
    const storeId = item.type.includes('STORE') ? storeIdOf(item) : cta.storeId;
    return { ...item, cta: { ...cta, storeId, onCtaClick } };
  }, [item, index]);

  return (
    <InView onChange={isInView => isInView && isStore && Analytics.impressionEvent(eventOf(item, index))}>
      <BaseWidget
        {...services}
        widgetType={item.type}
        widgetData={widget}
        widgetIndex={index}
        style={
          item.type === 'DIVIDER_WIDGET'
            ? styles.divider
            : isStore && !isStackedWidget && index > 1 && styles.store
        }
        dividerContainerStyle={styles.dividerBox}
      />
    </InView>
  );
});

const storeIdOf = ({ data }: WidgetRecord) => (data as { id?: string } | undefined)?.id;

const eventOf = (widget: WidgetRecord, index: number) => ({
  category: HOME_EVENTS.LISTED_WIDGET,
  label: storeIdOf(widget),
  context: { widgetId: widget.id, widgetType: widget.type, storeDetails: widget.data },
  value: index,
});

const styles = StyleSheet.create({
  divider: { marginTop: 32 },
  dividerBox: { paddingHorizontal: 16 },
  store: { marginTop: 24 },
});
