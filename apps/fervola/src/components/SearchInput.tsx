import { IconType } from '@fervola/design/Icon';
import { COLORS } from '@fervola/design/theme/colors';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { FONT_CONSTANTS } from '@fervola/shell/constants';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from './IconButton';
import { TextInput } from './TextInput';

type Props = {
  value: string;
  /** Shown in place of `value` on the search landing. */
  searchString?: string;
  screen?: string;
  placeholder?: string;
  onSearchChange: (text: string) => void;
  handleBack: () => void;
  handleClearSearch: () => void;
  searchInputRef?: ComponentProps<typeof TextInput>['ref'];
};

export const SearchInput = ({
  value,
  searchString,
  screen,
  placeholder,
  onSearchChange,
  handleBack,
  handleClearSearch,
  searchInputRef,
}: Props) => (
  <View testID="searchInputView" style={styles.row}>
    <IconButton
      type={IconType.chevronLeft}
      size={20}
      fillColor="text_Med_Emphasis"
      accessibilityLabel="Back"
      handlePress={handleBack}
    />
    <TextInput
      ref={searchInputRef}
      testID="searchInput"
      value={screen === LOG_SCREEN_NAME.SEARCH_LANDING ? searchString : value}
      onChangeText={onSearchChange}
      placeholder={placeholder}
      placeholderTextColor={light.text_Low_Emphasis}
      selectionColor={light.primary}
      returnKeyType="search"
      autoCorrect={false}
      style={[styles.input, !!value && styles.typed]}
    />
    {value ? (
      <IconButton
        type={IconType.clearLight}
        size={20}
        fillColor="text_Med_Emphasis"
        accessibilityLabel="Clear"
        testID="searchInputClear"
        handlePress={handleClearSearch}
      />
    ) : (
      <View style={styles.space} />
    )}
  </View>
);

const { light } = COLORS;

const styles = StyleSheet.create({
  row: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: light.border_Secondary,
  },
  input: {
    flex: 1,
    marginHorizontal: 8,
    fontSize: 18,
    color: light.text_High_Emphasis,
    fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_REGULAR,
  },
  typed: { fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BOLD },
  space: { width: 20 },
});
