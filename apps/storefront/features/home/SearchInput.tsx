import { platformOS } from '@platform/platformOS';
import { Input } from '@storefront/design/controls/Input';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Surface } from '@storefront/design/layout/Surface';
import { shadow } from '@storefront/design/theme/shadow';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo, useEffect, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { AnimatedAccessory } from './components/search-bar/AnimatedAccessory';
import { isValidQueryForSearch } from './searchQuery';

const COPIES = { BACK: 'Back', CLEAR: 'Clear Search' };

export type SearchInputProps = {
  searchText: string;
  onChangeText: (text: string) => void;
  /** Asks the owner to clear the text. */
  clearSearch: () => void;
  onBackPress: () => void;
  onSubmit?: (text: string, queryType: string) => void;
  placeholderText?: string;
  placeholderTextColor?: string;
  textStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** In ms; a screen that slides in may take an earlier focus away. */
const FOCUS_DELAY = 300;

/** The search field, which takes the focus by itself. */
export const SearchInput = memo(function SearchInput({
  searchText,
  onChangeText,
  clearSearch,
  onBackPress,
  onSubmit,
  placeholderText,
  placeholderTextColor,
  textStyle,
  inputStyle,
  style,
}: SearchInputProps) {
  const { value } = useTheme();
  const field = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [color, setColor] = useState<'color-basic-60' | 'color-basic-100'>('color-basic-100');

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const clear = () => {
    field.current?.clear();
    clearSearch();
    field.current?.focus();
  };
  const raised = isFocused && shadow(4);
  const isAndroid = platformOS === 'android';

  return (
    <Surface color="transparent" elevation={0} style={[styles.surface, !isAndroid && raised, style]}>
      <Input
        ref={field}
        testID="doriv-search-screen-input"
        autoFocus
        allowFontScaling={false}
        enterKeyHint="search"
        value={searchText}
        placeholder={placeholderText}
        placeholderTextColor={placeholderTextColor}
        onChangeText={onChangeText}
        onSubmitEditing={() => {
          if (isValidQueryForSearch(searchText)) onSubmit?.(searchText, 'search_all');
        }}
        onFocus={() => {
          setIsFocused(true);
          setColor('color-basic-100');
        }}
        onBlur={() => {
          setIsFocused(false);
          setColor('color-basic-60');
        }}
        accessoryLeft={
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={COPIES.BACK}
            testID="doriv-search-back-btn"
            hitSlop={16}
            onPress={onBackPress}
          >
            <AnimatedAccessory durationInMs={300} delayInMs={50} />
          </Pressable>
        }
        accessoryRight={
          searchText ? (
            <SvgIcon
              icon="Close"
              width={18}
              height={18}
              color="color-basic-60"
              accessibilityLabel={COPIES.CLEAR}
              testID="doriv-search-clear-btn"
              hitSlop={16}
              onPress={clear}
            />
          ) : null
        }
        textStyle={[textStyle, { color: value[color] }]}
        style={[
          styles.field,
          { borderColor: value[isFocused ? 'color-basic-30' : 'color-basic-15'] },
          isAndroid && raised,
          inputStyle,
        ]}
      />
    </Surface>
  );
});

const styles = StyleSheet.create({ surface: { borderRadius: 12 }, field: { borderRadius: 12 } });
