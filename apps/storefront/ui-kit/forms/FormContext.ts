import { createContext } from '@storefront/shell/createContext';

export type FormOperations = {
  /** Keeps a value that the shopper didn't type; one that is absent changes nothing. */
  setField: (name: string, value: unknown) => void;
  /** Keeps what the shopper typed. */
  updateField: (name: string, value: unknown) => void;
  submit: (extra?: unknown) => void;
  getErrorForField: (name: string) => string | undefined;
  removeErrorForField: (name: string) => void;
};

const ignore = () => {};

/** What a form offers its fields; outside a form a field stands for itself. */
export const FormContext = createContext<FormOperations>({
  setField: ignore,
  updateField: ignore,
  submit: ignore,
  getErrorForField: () => undefined,
  removeErrorForField: ignore,
});
