import { OuterScreenContext, useScreen } from '@platform/useIsInFront';
import {
  BaseNavigationContainer,
  LinkingContext,
  type NavigationContainer,
  NavigationIndependentTree,
  ThemeProvider,
} from '@react-navigation/native';

const NO_LINKS = { options: { enabled: false, prefixes: [] } };

/**
 * A navigation container inside a screen of another one. Unlike the library's own container it doesn't handle
 * the back key, as only its owner knows whether it is in sight.
 */
export const InnerContainer: typeof NavigationContainer = ({ theme, ref, ...rest }) => (
  <OuterScreenContext value={useScreen()}>
    <NavigationIndependentTree>
      <LinkingContext value={NO_LINKS}>
        <ThemeProvider value={theme}>
          <BaseNavigationContainer ref={ref as never} theme={theme} {...rest} />
        </ThemeProvider>
      </LinkingContext>
    </NavigationIndependentTree>
  </OuterScreenContext>
);
