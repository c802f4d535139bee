import { useMemo } from 'react';

/** Makes a hook for styles that depend on props, computed again only when a prop changes. */
export function createUseStyles<Props extends object, Styles>(factory: (props: Props) => Styles) {
  return (props: Props) =>
    // biome-ignore lint/correctness/useExhaustiveDependencies: the record is new on each render, its values are not.
    useMemo(() => factory(props), Object.values(props));
}
