import { getHeaderTitle, Header, type HeaderOptions } from '@react-navigation/elements';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenOptions } from '../useScreenOptions';

type Props = Pick<NativeStackHeaderProps, 'route' | 'back'> & { options: ScreenOptions };

const LONG_TITLE = 20;

/** The header of every stack. */
export function ScreenHeader({ route, back, options }: Props) {
  const insets = useSafeAreaInsets();
  const size = useScreenSize();
  const { headerTitle, headerTransparent, headerBackVisible, headerLeft, headerRight } = options;

  const isSmall = size === 'xs' || size === 'sm';
  const isLong = typeof headerTitle === 'string' && headerTitle.length > LONG_TITLE;
  const canGoBack = Boolean(back || headerBackVisible);

  return (
    <Header
      title={getHeaderTitle(options, route.name)}
      headerTitle={headerTitle as HeaderOptions['headerTitle']}
      headerTitleAlign={options.headerTitleAlign}
      headerTitleAllowFontScaling={options.headerTitleAllowFontScaling}
      headerTitleStyle={[options.headerTitleStyle, { width: isSmall && isLong ? '90%' : '100%' }]}
      headerTintColor={options.headerTintColor}
      headerLeft={headerLeft && (({ tintColor }) => headerLeft({ tintColor, canGoBack }))}
      headerLeftContainerStyle={options.headerLeftContainerStyle}
      headerRight={headerRight && (({ tintColor }) => headerRight({ tintColor, canGoBack }))}
      headerStyle={[headerTransparent && { backgroundColor: 'transparent' }, options.headerStyle]}
      headerStatusBarHeight={headerTransparent ? 0 : insets.top}
      headerTransparent={headerTransparent}
      headerShadowVisible={options.headerShadowVisible}
      headerBackground={options.headerBackground && (() => options.headerBackground?.())}
      headerBackgroundContainerStyle={headerTransparent ? undefined : options.headerBackgroundContainerStyle}
    />
  );
}
