import { platformOS } from '@platform/platformOS';
import type { ComponentProps } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = ComponentProps<typeof KeyboardAvoidingView> & {
  iosOffset?: number;
  androidOffset?: number;
  /** Counts the room above the screen's header, too. */
  applyHeaderOffset?: boolean;
};

/** Keeps its content clear of the keyboard. */
export function KeyboardAwareView({
  iosOffset = 0,
  androidOffset = 0,
  applyHeaderOffset = true,
  style,
  ...rest
}: Props) {
  const { top } = useSafeAreaInsets();
  const isIos = platformOS === 'ios';
  return (
    <KeyboardAvoidingView
      behavior={isIos ? 'padding' : 'height'}
      keyboardVerticalOffset={(isIos ? iosOffset : androidOffset) + (applyHeaderOffset ? top : 0)}
      style={[{ flex: 1 }, style]}
      {...rest}
    />
  );
}
