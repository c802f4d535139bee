import { Input } from '@storefront/design/controls/Input';
import { type ComponentProps, useContext } from 'react';
import { FormContext } from './FormContext';

type Props = ComponentProps<typeof Input> & {
  name: string;
  /** Called with the field's name when the shopper changes a text that is in error. */
  removeError?: (name: string) => void;
};

/** A text field whose text, without blanks around it, belongs to the surrounding form. */
export function FormInput({ name, removeError, onChangeText, ...rest }: Props) {
  const { updateField } = useContext(FormContext);

  const change = (text: string) => {
    updateField(name, text.trim());
    if (rest.error) removeError?.(name);
    onChangeText?.(text);
  };
  return <Input {...rest} onChangeText={change} />;
}
