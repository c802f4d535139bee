import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import type { TextStyle } from 'react-native';

const LARGE: TextStyle = { fontSize: 16, lineHeight: 19, fontWeight: '600', letterSpacing: -0.3 };
const SMALL: TextStyle = { fontSize: 13, lineHeight: 16, fontWeight: '500', letterSpacing: -0.3 };

/** The text style of errors that lie over the cart. */
export const useSnackbarTextStyle = () => useSelectScreen({ lg: LARGE, default: SMALL });
