import { createContext } from '@storefront/shell/createContext';

export type FormOperations = {
  /** Sets a value that the shopper didn't type; an absent value changes nothing. */
  setField: (name: string, value: unknown) => void;
  /** Stores the text that the shopper typed. */
  updateField: (name: string, value: unknown) => void;
  submit: (extra?: unknown) => void;
  getErrorForField: (name: string) => string | undefined;
  removeErrorForField: (name: string) => void;
};

const ignore = () => {};

/** The functions of a form for its fields; a field outside of a form works by itself. */
export const FormContext = createContext<FormOperations>({
  setField: ignore,
  updateField: ignore,
  submit: ignore,
  getErrorForField: () => undefined,
  removeErrorForField: ignore,
});
