import { Text } from '@fervola/design/text/Text';
import type { TextVariant } from '@fervola/design/text/variants';
import { SCREEN_WIDTH } from '@fervola/shell/constants';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { TitleSeparator } from './TitleSeparator';

type Props = {
  title?: string | null;
  subtitle?: string | null;
  showMore?: boolean | null;
  titleTextVariant?: TextVariant;
  titleTextStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  showSeparator?: boolean | null;
  ctaText?: string | null;
  onCtaPressed?: () => void;
  subtitleTextVariant?: TextVariant;
  subtitleTextColor?: string;
  subtitleTextStyle?: StyleProp<TextStyle>;
  testID?: string;
  customHeaderStyle?: StyleProp<ViewStyle>;
};

/** A widget's title, with a link to all that it has. */
export const WidgetHeader = memo(function WidgetHeader({
  title,
  subtitle,
  showMore = false,
  titleTextVariant,
  titleTextStyle,
  numberOfLines = 1,
  showSeparator = false,
  ctaText,
  onCtaPressed,
  subtitleTextVariant = 'body_B3_Reg',
  subtitleTextColor,
  subtitleTextStyle,
  testID,
  customHeaderStyle,
}: Props) {
  if (!title && !subtitle) return null;

  return (
    <View testID={testID} style={[styles.header, customHeaderStyle]}>
      <View style={styles.row}>
        <View style={styles.start}>
          <Text
            testID="widget-title"
            accessibilityRole="header"
            variant={titleTextVariant}
            numberOfLines={numberOfLines}
            style={[{ maxWidth: SCREEN_WIDTH * (showMore ? 0.45 : 0.6) }, titleTextStyle]}
          >
            {title}
          </Text>
          {showSeparator && <TitleSeparator showMore={showMore} />}
        </View>
        {showMore && (
          <Pressable
            testID="buttonSeeAllPressId"
            accessibilityRole="button"
            accessibilityLabel={`${ctaText ?? ''} ${title ?? ''}`.trim()}
            hitSlop={40}
            onPress={onCtaPressed}
            style={styles.link}
          >
            <Text variant="button_Text_BT5" color="primary" numberOfLines={1}>
              {ctaText}
            </Text>
          </Pressable>
        )}
      </View>
      {!!subtitle && (
        <Text
          testID="widget-subtitle"
          variant={subtitleTextVariant}
          color={subtitleTextColor}
          style={subtitleTextStyle}
        >
          {subtitle}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { marginHorizontal: 16, marginTop: 20, marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  link: { width: SCREEN_WIDTH * 0.2, alignItems: 'flex-end' },
});
