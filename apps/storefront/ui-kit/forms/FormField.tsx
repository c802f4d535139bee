import { type ComponentType, createElement, useContext, useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { assert } from '../errors/assert';
import { FormContext } from './FormContext';

type Props<P> = {
  name: string;
  value?: unknown;
  /** Accepted, but ignored: only `value` counts. */
  initialValue?: unknown;
  component?: ComponentType<P>;
};

/** Adds a value to the surrounding form that the shopper doesn't type. The other props go to `component`. */
export function FormField<P extends object = ViewProps>({
  name,
  value,
  initialValue: _initialValue,
  component = View as ComponentType<object> as ComponentType<P>,
  ...rest
}: Props<P> & Omit<P, keyof Props<P>>) {
  assert(name, 'form field name is missing');
  const { setField } = useContext(FormContext);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a form that draws again must not undo its `clear`
  useEffect(() => setField(name, value), [name, value]);

  return createElement(component, rest as unknown as P);
}
