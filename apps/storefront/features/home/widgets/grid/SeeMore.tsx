import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { HOME_EVENTS } from '../../events';
import type { WidgetRecord } from '../widgetRecord';
import { COPIES } from './copies';

type Props = {
  onPress: (expand: boolean) => void;
  /** Shows "more"; otherwise "less". */
  expand: boolean;
  loading: boolean;
  widgetDetails: WidgetRecord;
};

export const SeeMore = memo(function SeeMore({ onPress, expand, loading, widgetDetails }: Props) {
  const { value } = useTheme();
  const { id, type, title } = widgetDetails;
  const event = {
    category: expand ? HOME_EVENTS.SEE_MORE : HOME_EVENTS.SEE_LESS,
    label: id,
    context: { widgetId: id, widgetType: type, widgetName: title },
  };
  const press = () => {
    Analytics.clickEvent(event);
    onPress(expand);
  };

  return (
    <InView onChange={isSeen => isSeen && Analytics.impressionEvent(event)} style={styles.place}>
      <Pressable
        accessibilityRole="button"
        hitSlop={6}
        onPress={press}
        style={({ pressed }) => [
          styles.band,
          {
            borderColor: value['color-basic-5'],
            backgroundColor: pressed ? value['color-basic-5'] : undefined,
          },
        ]}
      >
        {loading ? (
          <ThreeDotsLoader color="primary" />
        ) : (
          <View style={styles.label}>
            <Text category="btn4" weight="bold" color="background_Button_Primary">
              {expand ? COPIES.SEE_MORE : COPIES.SEE_LESS}
            </Text>
            <SvgIcon
              icon={expand ? 'ArrowDownFilled' : 'ArrowUpFilled'}
              width={16}
              height={16}
              color="background_Button_Primary"
            />
          </View>
        )}
      </Pressable>
    </InView>
  );
});

const styles = StyleSheet.create({
  place: { marginTop: 20 },
  band: { height: 44, borderTopWidth: 1, borderBottomWidth: 1, justifyContent: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
