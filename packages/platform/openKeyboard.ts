import { codegenNativeCommands, type HostInstance, TextInput } from 'react-native';

/** Until the window of a modal that has just shown has the focus, in milliseconds. */
const WINDOW_READY = 200;

const field = codegenNativeCommands<{ focus: (input: HostInstance) => void }>({
  supportedCommands: ['focus'],
});

/**
 * For the `onShow` of a modal. Android opens no keyboard for a field that takes the focus before the modal's window has
 * it, as one with `autoFocus` does. Told to take it once more, the field only opens the keyboard.
 */
export function openKeyboard() {
  setTimeout(() => {
    const focused = TextInput.State.currentlyFocusedInput();
    if (focused) field.focus(focused);
  }, WINDOW_READY);
}
