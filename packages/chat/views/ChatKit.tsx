import type { VideoPlayerProps } from '@platform/VideoPlayer';
import { type ComponentProps, type ComponentType, createContext, type ReactNode, type Ref, use } from 'react';
import type {
  FlatList,
  HostInstance,
  ImageStyle,
  StyleProp,
  TextInputInstance,
  TextInputProps,
  TextProps,
  TextStyle,
  ViewProps,
  ViewStyle,
} from 'react-native';

type ThemeColor =
  | `color-basic-${0 | 5 | 15 | 45 | 60 | 75 | 100}`
  | 'color-background-primary'
  | 'color-surface-primary'
  | 'color-primary'
  | 'color-primary-light'
  | 'color-highlight-300'
  | 'color-positive-400';

type TextLook = TextProps & {
  category?: 'h2' | 'b1' | 'b2' | 'b3' | 'btn4';
  weight?: 'regular' | 'medium' | 'bold';
  /** A colour of the theme, an emphasis such as "high", or any colour. */
  color?: string;
};

type IconProps = {
  icon: string;
  width?: number;
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  hitSlop?: number;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

type ParseRule = { type: 'url' | 'email' | 'phone'; style: TextStyle; onPress: (text: string) => void };

/** The components, icons and texts with which an app draws its chat. */
export type ChatKit = {
  useTheme: () => { value: Record<ThemeColor, string> };
  Text: ComponentType<TextLook>;
  /** A text whose links, addresses and numbers can be pressed. */
  ParsedText: ComponentType<TextLook & { parse: readonly ParseRule[] }>;
  SvgIcon: ComponentType<IconProps>;
  ActivityIndicator: ComponentType<{ size?: 'small' | 'large'; style?: StyleProp<ViewStyle> }>;
  Input: ComponentType<
    Omit<TextInputProps, 'style' | 'editable' | 'ref'> & {
      ref?: Ref<TextInputInstance>;
      accessoryLeft?: ReactNode;
      accessoryRight?: ReactNode;
      textStyle?: StyleProp<TextStyle>;
      style?: StyleProp<ViewStyle>;
    }
  >;
  /** A picture by its address. */
  CdnImage: ComponentType<{
    id: string;
    width: number;
    height: number;
    resizeMode?: 'cover' | 'contain';
    showLoader?: boolean;
    style?: StyleProp<ImageStyle>;
    onError?: () => void;
  }>;
  /** Pictures over the whole screen. */
  ImageGallery: ComponentType<{ images: string; visible: boolean; onClose: () => void }>;
  /** A video over the whole screen, with buttons of its own. */
  VideoFullScreen: ComponentType<VideoPlayerProps & { onClose: () => void }>;
  /** A menu next to the control that opened it. */
  SimpleMenu: ComponentType<{
    anchorEl: HostInstance | null;
    onClose: () => void;
    xOrigin?: 'left' | 'right';
    skipAndroidStatusBar?: boolean;
    style?: StyleProp<ViewStyle>;
    children: ReactNode;
  }>;
  /** A full-screen error view. */
  ErrorView: ComponentType<{ error: unknown; onRetry: () => void }>;
  /** Reports when its content comes into sight, inside an `IOFlatList`. */
  InView: ComponentType<ViewProps & { onChange: (isInView: boolean) => void }>;
  IOFlatList: typeof FlatList;
};

const ChatKitContext = createContext<ChatKit | null>(null);

export const ChatKitProvider = (props: ComponentProps<typeof ChatKitContext>) => (
  <ChatKitContext {...props} />
);

export function useChatKit(): ChatKit {
  const kit = use(ChatKitContext);
  if (!kit) throw new Error('Missing chat kit context');
  return kit;
}
