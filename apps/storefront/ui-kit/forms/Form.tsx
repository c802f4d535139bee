import { type Ref, useEffect, useImperativeHandle, useMemo, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { FormContext, type FormOperations } from './FormContext';
import { type FormErrors, useFormError } from './useFormError';

type Values = Readonly<Record<string, unknown>>;

export type FormHandle = {
  /** Forgets all values; the fields go on showing their texts. */
  clear: () => void;
  submit: (extra?: unknown) => unknown;
  hasUnsavedChanges: () => boolean;
  setTrackUnsavedChanges: (isTracked: boolean) => void;
};

type Props = ViewProps & {
  ref?: Ref<FormHandle>;
  /** Gets the values by field name, and what the submitter gave along. */
  onSubmit: (values: Values, extra?: unknown) => unknown;
  /** Only the first one counts; the handle changes it later. */
  trackUnsavedChanges?: boolean;
  /** Each new record replaces the errors shown. */
  errors?: FormErrors | null;
};

/** Keeps the values of its fields out of its state, so that typing draws nothing but the field. */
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
