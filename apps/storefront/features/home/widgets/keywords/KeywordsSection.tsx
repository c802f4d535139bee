import { Text } from '@storefront/design/text/Text';
import { PressableChip } from '@storefront/ui-kit/widgets/PressableChip';
import { memo } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useWidgetAnalytics } from '../../useWidgetAnalytics';
import type { WidgetRecord } from '../widgetRecord';

type Props = {
  sectionTitle?: string;
  chipIcon?: string;
  data: readonly string[];
  style?: StyleProp<ViewStyle>;
  /** The events of a chip, to which its keyword and position are added. */
  analytics?: WidgetRecord['analytics'];
  onPress?: (keyword: string) => void;
};

const ICON_SIZE = 20;
/** The height of a chip's text and of the space around it, at a phone's normal font size. */
const LINE = 16;
const FRAME = 35;

/** Keywords to search for, as two lines of chips at most. */
export const KeywordsSection = memo(function KeywordsSection({
  sectionTitle,
  chipIcon,
  data,
  style,
  analytics,
  onPress,
}: Props) {
  const { onMountAnalytics, onClickAnalytics } = useWidgetAnalytics();
  const { fontScale } = useWindowDimensions();
  const maxHeight = 2 * (FRAME + Math.max(ICON_SIZE, LINE * fontScale));
  if (!data.length) return null;

  return (
    <View style={style}>
      {sectionTitle ? (
        <Text category="b1" weight="bold" color="high" role="heading">
          {sectionTitle}
        </Text>
      ) : null}
      <View style={[styles.chips, { maxHeight }]}>
        {data.map((keyword, index) => {
          const place = { label: keyword, context: String(index + 1) };
          const { impressionEventData, clickEventData } = analytics ?? {};
          return (
            <PressableChip
              key={keyword}
              title={keyword}
              titleLimit={16}
              icon={chipIcon}
              iconSize={ICON_SIZE}
              iconColor="color-basic-30"
              extraStyles={styles.chip}
              onMount={() => onMountAnalytics(impressionEventData && { ...impressionEventData, ...place })}
              onPress={() => {
                onClickAnalytics(clickEventData && { ...clickEventData, ...place });
                onPress?.(keyword);
              }}
            />
          );
        })}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden' },
  chip: { marginRight: 8, paddingRight: 12 },
});
