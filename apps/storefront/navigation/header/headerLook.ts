import type { HeaderOptions } from '@react-navigation/elements';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import type { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet } from 'react-native';

/** The common style of all headers, in stacks and in tabs. */
export const headerLook = (theme: ReturnType<typeof useTheme>['value']) =>
  ({
    headerTitleAllowFontScaling: false,
    headerTitleAlign: 'left',
    headerTitleStyle: {
      fontFamily: theme['text-body-1-bold-font-family'],
      // The font is already bold; with a weight, the phone would look for another font.
      fontWeight: 'normal',
      fontSize: theme['text-body-1-bold-font-size'],
      lineHeight: theme['text-body-1-bold-line-height'],
      letterSpacing: theme['text-body-1-bold-letter-spacing'],
      color: theme['color-basic-100'],
      marginTop: SpacingValue['space-xxx-small'],
    },
    headerTintColor: theme['color-basic-100'],
    headerLeftContainerStyle: { flexGrow: 0 },
    headerBackgroundContainerStyle: {
      backgroundColor: theme['color-background-primary'],
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: theme['color-basic-5'],
    },
    headerShadowVisible: false,
  }) satisfies HeaderOptions;
