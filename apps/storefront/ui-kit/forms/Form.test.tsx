import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { act, screen, userEvent } from '@testing-library/react-native';
import { createRef, useContext } from 'react';
import { Form, type FormHandle } from './Form';
import { FormContext } from './FormContext';
import { FormField } from './FormField';
import { FormInput } from './FormInput';
import type { FormErrors } from './useFormError';

const form = createRef<FormHandle>();
const onSubmit = jest.fn();
const onChangeText = jest.fn();
const drawn = jest.fn();

function Pincode() {
  const { getErrorForField, removeErrorForField } = useContext(FormContext);
  const hint = getErrorForField('pincode');
  return (
    <FormInput
      name="pincode"
      label="Pincode"
      hint={hint}
      error={!!hint}
      removeError={removeErrorForField}
      onChangeText={onChangeText}
    />
  );
}

function Address({ errors, tag }: { errors?: FormErrors; tag?: string }) {
  drawn();
  return (
    <Form ref={form} onSubmit={onSubmit} errors={errors}>
      <FormField name="tag" value={tag} />
      <FormInput name="city" label="City" />
      <Pincode />
    </Form>
  );
}

const type = (label: string, text: string) => userEvent.setup().type(screen.getByLabelText(label), text);

beforeEach(() => jest.clearAllMocks());

it('submits trimmed texts and set values, and draws nothing anew for a key press', async () => {
  await renderWithTheme(<Address tag="home" />);
  expect(form.current?.hasUnsavedChanges()).toBe(false);
  await type('Pincode', ' 560001 ');
  expect(onChangeText).toHaveBeenLastCalledWith(' 560001 ');
  expect(drawn).toHaveBeenCalledTimes(1);

  form.current?.submit('pressed');
  expect(onSubmit).toHaveBeenLastCalledWith({ tag: 'home', pincode: '560001' }, 'pressed');
  expect(form.current?.hasUnsavedChanges()).toBe(true);
  form.current?.setTrackUnsavedChanges(false);
  expect(form.current?.hasUnsavedChanges()).toBe(false);

  form.current?.setTrackUnsavedChanges(true);
  form.current?.clear();
  form.current?.submit();
  expect(onSubmit).toHaveBeenLastCalledWith({}, undefined);
  expect(form.current?.hasUnsavedChanges()).toBe(false);
});

it('has nothing to save once all that was typed is erased', async () => {
  await renderWithTheme(<Address />);
  await type('City', 'Pune');
  await userEvent.setup().clear(screen.getByLabelText('City'));
  expect(form.current?.hasUnsavedChanges()).toBe(false);
});

it("shows the server's error until its field is typed into", async () => {
  const errors = { pincode: 'We do not deliver here', city: 'Unknown city' };
  await renderWithTheme(<Address errors={errors} />);
  expect(screen.getByText(errors.pincode)).toBeOnTheScreen();
  await act(async () => screen.rerender(<Address />));
  expect(screen.getByText(errors.pincode)).toBeOnTheScreen();

  await type('Pincode', '5');
  expect(screen.queryByText(errors.pincode)).toBeNull();
  await act(async () => screen.rerender(<Address errors={{ pincode: 'Too short' }} />));
  expect(screen.getByText('Too short')).toBeOnTheScreen();
});
