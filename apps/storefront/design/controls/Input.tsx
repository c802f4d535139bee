import { fieldPress } from '@platform/fieldPress';
import { growingField } from '@platform/growingField';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { memo, type ReactNode, type Ref, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useAnimatedValue } from '../layout/useAnimatedValue';
import { IsCoveredContext } from '../Portal';
import { Text } from '../text/Text';
import { textStyle as typeStyle } from '../text/textStyle';
import { noFocusRing } from '../theme/noFocusRing';
import { themedStyles } from '../theme/themedStyles';
import { useTheme } from '../theme/useTheme';
import { splitLayout } from './splitLayout';

type Accessory = ReactNode | (() => ReactNode);

type Props = Omit<TextInputProps, 'editable' | 'style' | 'ref'> & {
  ref?: Ref<TextInputInstance>;
  /** Shows in the field; moves above the text once there is any or the field has the focus. */
  label?: string;
  /** A line under the field. */
  hint?: string;
  error?: boolean;
  disabled?: boolean;
  /** With `maxLength`: shows how many characters are used. */
  showCounter?: boolean;
  /** A text without any digit or point counts as empty. */
  isNumeric?: boolean;
  size?: keyof typeof HEIGHTS;
  accessoryLeft?: Accessory;
  accessoryRight?: Accessory;
  textStyle?: StyleProp<TextStyle>;
  extraStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  inputLabelStyle?: StyleProp<TextStyle>;
  hintContainerStyle?: StyleProp<ViewStyle>;
  hintTextStyle?: StyleProp<TextStyle>;
};

const HEIGHTS = { small: 40, medium: 48, large: 56 };
const LINE = 20;
const FLOATING = 0.75;
const FLOAT_MS = 150;

export const Input = memo(function Input({
  ref,
  value,
  defaultValue = '',
  onChangeText,
  label,
  hint,
  error,
  disabled,
  multiline,
  maxLength,
  showCounter,
  isNumeric,
  size = 'medium',
  accessoryLeft,
  accessoryRight,
  textStyle,
  extraStyle,
  style,
  inputLabelStyle,
  hintContainerStyle,
  hintTextStyle,
  placeholderTextColor,
  autoFocus,
  onPressIn,
  onFocus,
  onBlur,
  ...rest
}: Props) {
  const theme = useTheme().value;
  const colors = looks(theme);
  const [text, setText] = useText(value, defaultValue);
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<TextInputInstance>(null);
  const isFloating = isFocused || text !== '';

  useImperativeHandle(ref, () => {
    const native = field.current as TextInputInstance;
    const clear = native.clear.bind(native);
    // The native field reports no change when it is cleared.
    native.clear = () => {
      clear();
      setText('');
    };
    return native;
  }, [setText]);

  // While a screen opens from a closing sheet, a browser denies it the focus.
  const isCovered = use(IsCoveredContext);
  const awaitsFocus = useRef(autoFocus && isCovered);
  useEffect(() => {
    if (isCovered || !awaitsFocus.current) return;
    awaitsFocus.current = false;
    field.current?.focus();
  }, [isCovered]);

  const change = (typed: string) => {
    const next = isNumeric && !/[\d.]/.test(typed) ? '' : typed;
    setText(next);
    onChangeText?.(next);
  };

  const { placing, shape } = splitLayout(style);
  const { fontScale } = useWindowDimensions();
  const room = (HEIGHTS[size] - HEIGHTS.medium) / 2;
  const labelTop = Math.max(room, 0) + 5;
  const labelLine = LINE * FLOATING * fontScale;
  const insets = label
    ? {
        // Keeps scrolling lines below the label.
        [multiline ? 'marginTop' : 'paddingTop']: labelTop + labelLine,
        paddingBottom: labelTop + 1,
      }
    : { paddingVertical: room + 13 };

  return (
    <View style={placing}>
      <View
        // Otherwise Android would move the field into another view when it gains a shadow with the focus, and
        // so lose the focus.
        collapsable={false}
        style={[
          styles.box,
          { minHeight: HEIGHTS[size] },
          colors.box,
          isFocused && colors.focused,
          error && colors.error,
          disabled && colors.disabled,
          shape,
        ]}
      >
        {draw(accessoryLeft)}
        <View style={styles.middle}>
          <TextInput
            aria-label={label}
            {...rest}
            autoFocus={autoFocus}
            {...fieldPress(onPressIn)}
            {...(error && { 'aria-invalid': true })}
            ref={field}
            value={text}
            onChangeText={change}
            editable={!disabled}
            multiline={multiline}
            maxLength={maxLength}
            placeholderTextColor={
              label && !isFloating ? 'transparent' : (placeholderTextColor ?? theme['color-basic-45'])
            }
            selectionColor={rest.selectionColor ?? theme['color-primary']}
            onFocus={event => {
              setIsFocused(true);
              onFocus?.(event);
            }}
            onBlur={event => {
              setIsFocused(false);
              onBlur?.(event);
            }}
            style={[
              typeStyle('b1'),
              styles.text,
              colors.text,
              multiline && growingField,
              disabled && colors.muted,
              insets,
              textStyle,
              extraStyle,
            ]}
          />
          {label && (
            <FloatingLabel
              isFloating={isFloating}
              top={labelTop}
              drop={(labelLine + 1) / 2}
              style={[
                { color: theme[error ? 'color-critical' : isFocused ? 'color-primary' : 'color-basic-60'] },
                inputLabelStyle,
              ]}
            >
              {label}
            </FloatingLabel>
          )}
        </View>
        {showCounter && maxLength !== undefined && (
          <Text
            category="b4"
            color={text.length >= maxLength ? 'critical' : 'medium'}
            style={styles.counter}
          >{`${text.length}/${maxLength}`}</Text>
        )}
        {draw(accessoryRight)}
      </View>
      {hint ? (
        <View collapsable={false} aria-live="polite" style={[styles.hint, hintContainerStyle]}>
          <Text category="b3" color={error ? 'critical' : 'medium'} style={hintTextStyle}>
            {hint}
          </Text>
        </View>
      ) : null}
    </View>
  );
});

/**
 * The field's text. The owner's `value` decides, but in an overlay it arrives a moment late; showing the old
 * one until then would move the caret and lose letters.
 */
function useText(value: string | undefined, defaultValue: string) {
  const [text, setText] = useState(value ?? defaultValue);
  const [known, setKnown] = useState(value);
  if (value !== known) {
    setKnown(value);
    if (value !== undefined) setText(value);
  }

  const isAhead = value !== undefined && value !== text;
  useEffect(() => {
    if (!isAhead) return;
    const timer = setTimeout(() => setText(value));
    return () => clearTimeout(timer);
  }, [isAhead, value]);

  return [text, setText] as const;
}

const draw = (accessory: Accessory) => (typeof accessory === 'function' ? accessory() : accessory);

type LabelProps = {
  isFloating: boolean;
  top: number;
  /** How far below its floating place the label rests. */
  drop: number;
  style: StyleProp<TextStyle>;
  children: string;
};

function FloatingLabel({ isFloating, top, drop, style, children }: LabelProps) {
  const height = useAnimatedValue(isFloating ? 1 : 0);

  useEffect(() => {
    const motion = Animated.timing(height, {
      toValue: isFloating ? 1 : 0,
      duration: FLOAT_MS,
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start();
    return () => motion.stop();
  }, [height, isFloating]);

  const translateY = height.interpolate({ inputRange: [0, 1], outputRange: [drop, 0] });
  const scale = height.interpolate({ inputRange: [0, 1], outputRange: [1, FLOATING] });
  return (
    // Android gives a text each touch on it, whatever its `pointerEvents`.
    <Animated.View
      pointerEvents="none"
      style={[styles.label, { top, transform: [{ translateY }, { scale }] }]}
    >
      <Text
        // Screen readers read this text as the field's own label.
        importantForAccessibility="no"
        numberOfLines={1}
        style={style}
      >
        {children}
      </Text>
    </Animated.View>
  );
}

const looks = themedStyles(theme =>
  StyleSheet.create({
    box: { borderColor: theme['color-basic-15'], backgroundColor: theme['color-background-primary'] },
    focused: { borderColor: theme['color-primary'] },
    error: { borderColor: theme['color-critical'] },
    disabled: { backgroundColor: theme['color-basic-5'] },
    text: { color: theme['color-basic-100'] },
    muted: { color: theme['color-basic-60'] },
  }),
);

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  middle: { flex: 1, alignSelf: 'stretch' },
  text: { ...noFocusRing, flexGrow: 1, padding: 0, textAlignVertical: 'top' },
  label: { position: 'absolute', left: 0, right: 0, transformOrigin: 'left top' },
  counter: { alignSelf: 'flex-end', paddingBottom: 8 },
  hint: { minHeight: 26, paddingTop: 4, paddingBottom: 6, paddingHorizontal: 13 },
});
