import { Text } from '@fervola/design/text/Text';
import type { ToastHandle, ToastType } from '@fervola/shell/toast';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  ref?: Ref<ToastHandle>;
  style?: StyleProp<ViewStyle>;
  messageStyle?: StyleProp<TextStyle>;
  messageContainerStyle?: StyleProp<ViewStyle>;
  gravity?: 'top' | 'bottom';
  duration?: 'short' | 'long';
};

type Shown = { message: string; type: ToastType; position?: ViewStyle };

const FADE = 500;
const HOLD = { short: 2000, long: 3500 };

/** One short message near the edge of the window; a new one takes the place of the last. */
export function Toast({
  ref,
  style,
  messageStyle,
  messageContainerStyle,
  gravity = 'bottom',
  duration = 'short',
}: Props) {
  const [shown, setShown] = useState<Shown | null>(null);
  const opacity = useRef(new Animated.Value(0)).current;
  const { bottom } = useSafeAreaInsets();
  const running = useRef<Animated.CompositeAnimation>(undefined);
  useEffect(() => () => running.current?.stop(), []);

  useImperativeHandle(
    ref,
    () => ({
      start(message, type = 'warning', position) {
        const fadeTo = (toValue: number) =>
          Animated.timing(opacity, { toValue, duration: FADE, useNativeDriver: NATIVE_DRIVER });
        running.current?.stop();
        setShown({ message, type, position });
        running.current = Animated.sequence([fadeTo(1), Animated.delay(HOLD[duration]), fadeTo(0)]);
        running.current.start(({ finished }) => finished && setShown(null));
      },
    }),
    [opacity, duration],
  );

  if (!shown) return null;
  return (
    <Animated.View
      testID="toast"
      pointerEvents="none"
      style={[styles.layer, { [gravity]: 60, marginBottom: bottom }, { opacity }, style, shown.position]}
    >
      <ToastMessage message={shown.message} messageStyle={messageStyle} style={messageContainerStyle} />
    </Animated.View>
  );
}

type MessageProps = {
  message: string;
  messageStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testId?: string;
};

export function ToastMessage({ message, messageStyle, style, testId = 'toastMessage' }: MessageProps) {
  return (
    <View testID={testId} collapsable={false} aria-live="polite" style={[styles.card, style]}>
      <Text variant="body_B3_Reg" testID="toastMessageText" style={[styles.message, messageStyle]}>
        {message}
      </Text>
    </View>
  );
}

const { background_Secondary, text_Highest_Emphasis } = BaseTheme.colors.dark;

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0 },
  card: {
    flexDirection: 'row',
    margin: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: background_Secondary,
    backgroundColor: background_Secondary,
  },
  message: { fontSize: 13, lineHeight: 16, color: text_Highest_Emphasis },
});
