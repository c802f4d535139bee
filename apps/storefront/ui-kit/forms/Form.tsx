import { type Ref, useEffect, useImperativeHandle, useMemo, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { FormContext, type FormOperations } from './FormContext';
import { type FormErrors, useFormError } from './useFormError';

type Values = Readonly<Record<string, unknown>>;

export type FormHandle = {
  /** Clears the form's values, but not the texts in its fields. */
  clear: () => void;
  submit: (extra?: unknown) => unknown;
  hasUnsavedChanges: () => boolean;
  setTrackUnsavedChanges: (isTracked: boolean) => void;
};

type Props = ViewProps & {
  ref?: Ref<FormHandle>;
  /** Called with the values by field name, and the argument of `submit`. */
  onSubmit: (values: Values, extra?: unknown) => unknown;
  /** Only the first value counts; later changes go through the form's ref. */
  trackUnsavedChanges?: boolean;
  /** Each new object replaces the shown errors. */
  errors?: FormErrors | null;
};

/** Keeps the values outside of React state, so that typing only draws the field again. */
export function Form({ ref, onSubmit, trackUnsavedChanges = true, errors: given, ...rest }: Props) {
  const [form] = useState(() => ({
    values: {} as Values,
    isChanged: false,
    isTracked: trackUnsavedChanges,
  }));
  const [errors, setErrors, removeErrorForField] = useFormError(given ?? {});

  useEffect(() => {
    if (given) setErrors(given);
  }, [given, setErrors]);

  const operations = useMemo((): FormOperations => {
    const keep = (name: string, value: unknown) => {
      form.values = { ...form.values, [name]: value };
    };
    return {
      setField(name, value) {
        if (value != null) keep(name, value);
      },
      updateField(name, value) {
        form.isChanged = true;
        keep(name, value);
      },
      submit: extra => void onSubmit(form.values, extra),
      getErrorForField: name => errors[name] ?? undefined,
      removeErrorForField,
    };
  }, [form, errors, onSubmit, removeErrorForField]);

  useImperativeHandle(
    ref,
    () => ({
      clear() {
        form.isChanged = false;
        form.values = {};
      },
      submit: extra => onSubmit(form.values, extra),
      hasUnsavedChanges: () => form.isTracked && form.isChanged && Object.values(form.values).some(Boolean),
      setTrackUnsavedChanges(isTracked) {
        form.isTracked = isTracked;
      },
    }),
    [form, onSubmit],
  );

  return (
    <FormContext value={operations}>
      <View {...rest} />
    </FormContext>
  );
}
