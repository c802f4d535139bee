import { Button } from '@storefront/design/controls/Button';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ProductQuestion } from '@storefront/features/store/data/CatalogView';
import { useIsKeyboardShown } from '@storefront/ui-kit/hooks/useKeyboard';
import { KeyboardAwareView } from '@storefront/ui-kit/layout/KeyboardAwareView';
import { Fragment, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Answers, isComplete, storedAnswers } from '../../logic/productForms';
import { DynamicForm } from './DynamicForm';

type Props = {
  forms: readonly ProductQuestion[][];
  submitButtonText: string;
  /** Drawn between two forms. */
  FormSeparator: ReactNode;
  disabled?: boolean;
  readonly?: boolean;
  /** Called with the answers to each form, in the order of the forms. */
  onSubmitForms: (answers: Answers[]) => void;
};

/** Several forms on one page, with one button. */
export function DynamicMultipleForms({
  forms,
  submitButtonText,
  FormSeparator,
  disabled = false,
  readonly = false,
  onSubmitForms,
}: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isKeyboardShown = useIsKeyboardShown();
  const width = useSelectScreen<number | undefined>({ lg: 500, md: 500, default: undefined });
  const [given, setGiven] = useState<readonly (Answers | undefined)[]>([]);
  const [uploads, setUploads] = useState(0);

  const answers = forms.map((form, at) => ({ ...storedAnswers(form), ...given[at] }));
  // Waits for uploads, even those for optional questions.
  const isReady = !uploads && forms.every((form, at) => isComplete(form, answers[at] ?? {}));
  const shown = forms.flatMap((form, at) => {
    const own = answers[at] ?? {};
    return readonly && !Object.values(own).some(Boolean) ? [] : [{ form, at, own }];
  });

  const answer = (at: number, id: string, text?: string) =>
    setGiven(held => forms.map((_, index) => (index === at ? { ...held[at], [id]: text } : held[index])));

  if (!forms.length) return null;
  const card = [styles.card, { backgroundColor: value['color-background-primary'] }];
  return (
    <View style={[styles.page, { width: width ?? '100%' }]}>
      <KeyboardAwareView>
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.forms}>
          {shown.map(({ form, at, own }, place) => (
            <Fragment key={at}>
              {place > 0 && FormSeparator}
              <DynamicForm
                formData={form}
                answers={own}
                onAnswer={(id, text) => answer(at, id, text)}
                onBusy={isBusy => setUploads(count => count + (isBusy ? 1 : -1))}
                readonly={readonly}
                styles={card}
              />
            </Fragment>
          ))}
        </ScrollView>
        {!readonly && (
          <Button
            size="large"
            disabled={disabled || !isReady}
            onPress={() => onSubmitForms(answers)}
            style={[
              styles.submit,
              { marginBottom: SpacingValue['space-medium'] + (isKeyboardShown ? 0 : bottom) },
            ]}
          >
            {submitButtonText}
          </Button>
        )}
      </KeyboardAwareView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'center' },
  forms: { paddingBottom: 16 },
  card: { margin: 16, padding: 16, borderRadius: 16 },
  submit: { marginHorizontal: 16, marginTop: 8 },
});
