/** The kit's one entry for the screens; inside the kit, and below it, import the file itself. */
export { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
export { useLayout } from '@storefront/design/layout/useLayout';
export {
  SafeAreaInsetsContext,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
export { getErrorDescription, getErrorTitle } from './errors/errorTexts';
export { GenericErrorView } from './errors/GenericErrorView';
export { DeactivateContextOnBlur } from './focus/DeactivateContextOnBlur';
export { Column } from './layout/Column';
export { Row } from './layout/Row';
export { AnimatedView } from './overlays/AnimatedView';
export { InView } from './viewport/InView';
export { IOFlatList, IOScrollView, IOSectionList, IOVirtualizedList } from './viewport/IOScrollView';
export { AsyncComponent } from './waiting/AsyncComponent';
export { suspensePromise } from './waiting/suspensePromise';
export { useSuspensePromise } from './waiting/useSuspensePromise';
