import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Stack } from '@storefront/design/layout/Stack';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { VerticalTextSlider } from '@storefront/ui-kit/widgets/VerticalTextSlider';
import { memo, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HOME_EVENTS } from '../../events';

export type SearchWidgetProps = {
  searchTexts: readonly string[];
  shouldStopMarqueeAnimation?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<ViewStyle>;
};

const HEIGHT = 48;
const REST_MS = 2000;

/** Looks like a search field and shows suggestions in turn; its parent takes the press. */
export const SearchWidget = memo(function SearchWidget({
  searchTexts,
  shouldStopMarqueeAnimation,
  rootStyle,
  inputStyle,
}: SearchWidgetProps) {
  const { value } = useTheme();
  useEffect(() => Analytics.impressionEvent({ category: HOME_EVENTS.SEARCH_BAR }), []);

  return (
    <Stack style={rootStyle}>
      <View
        style={[
          styles.field,
          { borderColor: value['color-basic-15'], backgroundColor: value['color-background-primary'] },
          inputStyle,
        ]}
      >
        <SvgIcon icon="Magnifier" width={18} height={18} color="color-basic-60" />
        <View style={styles.texts}>
          <VerticalTextSlider
            texts={searchTexts}
            height={HEIGHT}
            slideDelay={REST_MS}
            stopAnimation={shouldStopMarqueeAnimation}
          />
        </View>
      </View>
    </Stack>
  );
});

const styles = StyleSheet.create({
  field: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    overflow: 'hidden',
  },
  texts: { flex: 1, height: HEIGHT },
});
