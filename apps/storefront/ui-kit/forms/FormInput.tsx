import { Input } from '@storefront/design/controls/Input';
import { type ComponentProps, useContext } from 'react';
import { FormContext } from './FormContext';

type Props = ComponentProps<typeof Input> & {
  name: string;
  /** Called with the field's name when the shopper changes the text of a field with an error. */
  removeError?: (name: string) => void;
};

/** A text field whose trimmed text is part of the surrounding form. */
export function FormInput({ name, removeError, onChangeText, ...rest }: Props) {
  const { updateField } = useContext(FormContext);

  const change = (text: string) => {
    updateField(name, text.trim());
    if (rest.error) removeError?.(name);
    onChangeText?.(text);
  };
  return <Input {...rest} onChangeText={change} />;
}
