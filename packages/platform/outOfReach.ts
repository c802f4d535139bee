import type { ViewProps } from 'react-native';

/** Props for a view that lies behind a modal one: neither screen reader nor keyboard enters it. */
export const OUT_OF_REACH: ViewProps = {
  'aria-hidden': true,
  importantForAccessibility: 'no-hide-descendants',
  ...{ inert: true },
};
