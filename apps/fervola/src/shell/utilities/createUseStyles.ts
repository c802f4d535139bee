import { useMemo } from 'react';

/** A hook that makes styles of props, anew only when a prop changes. */
export function createUseStyles<Props extends object, Styles>(factory: (props: Props) => Styles) {
  return (props: Props) =>
    // biome-ignore lint/correctness/useExhaustiveDependencies: the record is new on each render, its values are not.
    useMemo(() => factory(props), Object.values(props));
}
