import { platformOS } from '@platform/platformOS';
import type { ComponentProps } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = ComponentProps<typeof KeyboardAvoidingView> & {
  iosOffset?: number;
  /** Includes the space above the screen's header. */
  applyHeaderOffset?: boolean;
};

/** Keeps its content above an iPhone's keyboard; on Android the window itself ends there. */
export function KeyboardAwareView({ iosOffset = 0, applyHeaderOffset = true, style, ...rest }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      behavior={platformOS === 'ios' ? 'padding' : undefined}
      keyboardVerticalOffset={iosOffset + (applyHeaderOffset ? top : 0)}
      style={[{ flex: 1 }, style]}
      {...rest}
    />
  );
}
