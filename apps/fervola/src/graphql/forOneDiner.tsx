import { useReactiveVar } from '@apollo/client/react';
import type { ComponentType } from 'react';
import { dinerVariable } from './ApolloContext';

/** Begins a screen anew when another diner signs in: what stands in it is the former one's. */
export function forOneDiner<Props extends object>(Screen: ComponentType<Props>) {
  return function ForOneDiner(props: Props) {
    return <Screen key={useReactiveVar(dinerVariable)} {...props} />;
  };
}
