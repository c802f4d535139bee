import { codegenNativeCommands, type HostInstance, TextInput } from 'react-native';

/** How long the window of a new modal needs to get the focus, in milliseconds. */
const WINDOW_READY = 200;

const field = codegenNativeCommands<{ focus: (input: HostInstance) => void }>({
  supportedCommands: ['focus'],
});

/**
 * For the `onShow` of a modal. Android doesn't open the keyboard for a field that gets the focus before the
 * modal's window has it, as with `autoFocus`. This gives the focused field the focus again, which opens the
 * keyboard.
 */
export function openKeyboard() {
  setTimeout(() => {
    const focused = TextInput.State.currentlyFocusedInput();
    if (focused) field.focus(focused);
  }, WINDOW_READY);
}
