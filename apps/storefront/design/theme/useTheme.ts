import { useContext } from 'react';
import { ThemeContext } from './ThemeProvider';

/** The theme above: its name as `type`, its tokens as `value`. */
export const useTheme = () => useContext(ThemeContext);
