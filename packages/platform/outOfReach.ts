import type { ViewProps } from 'react-native';

/** Props for a view behind a modal one, which keep screen readers and the keyboard out of it. */
export const OUT_OF_REACH: ViewProps = {
  'aria-hidden': true,
  importantForAccessibility: 'no-hide-descendants',
  ...{ inert: true },
};
