import { PhoneWindow } from '@storefront/design/overlays/PhoneWindow';
import { type Color, colorOf } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ReactNode } from 'react';
import { type ModalProps, StatusBar, type StyleProp, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

export type GalleryModalProps = Pick<
  ModalProps,
  'visible' | 'onShow' | 'onDismiss' | 'hardwareAccelerated' | 'statusBarTranslucent'
> & {
  /** Called by the header's close button and the phone's back key. */
  onClose?: () => void;
  /** The colour of the full-screen background, over which the status bar lies. */
  overlayBackgroundColor?: Color;
};

type Props = GalleryModalProps & {
  overlayBackgroundColor: Color;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A window above everything else, for pictures. */
export function GalleryModal({ onClose, overlayBackgroundColor, style, children, ...modal }: Props) {
  const { value: theme } = useTheme();
  const backgroundColor = colorOf(theme, overlayBackgroundColor);
  return (
    <PhoneWindow
      {...modal}
      animationType="fade"
      transparent
      presentationStyle="overFullScreen"
      onRequestClose={onClose}
    >
      <StatusBar barStyle="dark-content" />
      <GestureHandlerRootView style={[{ flex: 1, backgroundColor }, style]}>
        {children}
      </GestureHandlerRootView>
    </PhoneWindow>
  );
}
