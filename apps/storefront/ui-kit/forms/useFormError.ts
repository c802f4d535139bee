import { useCallback, useState } from 'react';

/** Error texts by field name. */
export type FormErrors = Readonly<Record<string, string | null | undefined>>;

/** The errors of a form's fields, a function that replaces them all, and one that removes a field's error. */
export function useFormError(initial: FormErrors = {}) {
  const [errors, setErrors] = useState(initial);

  const removeError = useCallback((name: string) => {
    setErrors(known => {
      if (known[name] == null) return known;
      const { [name]: _removed, ...others } = known;
      return others;
    });
  }, []);

  return [errors, setErrors, removeError] as const;
}
