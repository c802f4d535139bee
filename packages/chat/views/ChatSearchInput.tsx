import { useChatInstrumentation } from '@chat/state/ChatInstrumentationContext';
import { useDebounced } from '@chat/state/useDebounced';
import { memo, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { useChatKit } from './ChatKit';
import type { SearchInputProps } from './ChatRenderContext';

export const CHAT_SEARCH_INPUT_PLACEHOLDER = 'Search in your chats...';
export const CHAT_SEARCH_DEBOUNE_TIME = 100;

const accessibilityLabel = 'Clear Search';
const dorivSearchClearBtn = 'doriv-search-clear-btn';
const closeIconSize = 18;

export const ChatSearchInput = memo(function ChatSearchInput({
  onChangeText,
  searchWidgetStyles: { containerStyle, textStyle, inputStyle } = {},
  iconSize = 24,
  inputText = '',
  testID,
}: SearchInputProps) {
  const { Input, SvgIcon, useTheme } = useChatKit();
  const { value: theme } = useTheme();
  const { searchInputAnalyticClick } = useChatInstrumentation()?.chatConversationListCb ?? {};
  const field = useRef<TextInputInstance>(null);
  const [text, setText] = useState(inputText);
  const tell = (typed: string) => {
    setText(typed);
    onChangeText(typed);
  };
  const [tellSoon, withdraw] = useDebounced(tell, CHAT_SEARCH_DEBOUNE_TIME);

  const clear = () => {
    withdraw();
    field.current?.clear();
    tell('');
    field.current?.focus();
  };

  return (
    <View
      testID={testID}
      style={[styles.box, { backgroundColor: theme['color-background-primary'] }, containerStyle]}
    >
      <Input
        ref={field}
        defaultValue={inputText}
        onChangeText={tellSoon}
        onFocus={searchInputAnalyticClick}
        placeholder={CHAT_SEARCH_INPUT_PLACEHOLDER}
        accessibilityLabel={CHAT_SEARCH_INPUT_PLACEHOLDER}
        placeholderTextColor={theme['color-basic-45']}
        selectionColor={theme['color-basic-45']}
        accessoryLeft={<SvgIcon icon="Magnifier" width={iconSize} height={iconSize} color="color-basic-60" />}
        accessoryRight={
          text !== '' && (
            <SvgIcon
              icon="Close"
              width={closeIconSize}
              height={closeIconSize}
              color="color-basic-45"
              hitSlop={16}
              onPress={clear}
              accessibilityLabel={accessibilityLabel}
              testID={dorivSearchClearBtn}
            />
          )
        }
        textStyle={[{ color: theme['color-basic-75'] }, textStyle]}
        style={inputStyle}
      />
    </View>
  );
});

const styles = StyleSheet.create({ box: { paddingHorizontal: 16, paddingBottom: 20 } });
