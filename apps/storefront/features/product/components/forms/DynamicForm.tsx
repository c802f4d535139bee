import { Input } from '@storefront/design/controls/Input';
import { Text } from '@storefront/design/text/Text';
import type { ProductQuestion } from '@storefront/features/store/data/CatalogView';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { Answers } from '../../logic/productForms';
import { UploadFile } from './UploadFile';

export const FieldType = { TEXT: 'TEXT', NUMBER: 'NUMBER', FILE: 'FILE' } as const;

type Props = {
  formData: readonly ProductQuestion[];
  answers: Answers;
  onAnswer: (id: string, answer?: string) => void;
  onBusy: (isBusy: boolean) => void;
  /** Shows only the given answers, without fields. */
  readonly?: boolean;
  styles?: StyleProp<ViewStyle>;
};

/** The seller's questions, each with a field. */
export function DynamicForm({
  formData,
  answers,
  onAnswer,
  onBusy,
  readonly = false,
  styles: ownStyle,
}: Props) {
  const shown = readonly ? formData.filter(({ id }) => answers[id]) : formData;
  return (
    <View style={[styles.form, ownStyle]}>
      {shown.map(question => (
        <View key={question.id} style={styles.question}>
          <Text category="b2" weight="medium" color="high" numberOfLines={4}>
            {`${question.question} ${question.required ? '' : ' (Optional)'}`}
          </Text>
          <Field
            question={question}
            answer={answers[question.id]}
            disabled={readonly}
            onAnswer={answer => onAnswer(question.id, answer)}
            onBusy={onBusy}
          />
        </View>
      ))}
    </View>
  );
}

type FieldProps = {
  question: ProductQuestion;
  answer?: string;
  disabled: boolean;
  onAnswer: (answer?: string) => void;
  onBusy: (isBusy: boolean) => void;
};

function Field({ question, answer, disabled, onAnswer, onBusy }: FieldProps) {
  const { answerType } = question;
  if (answerType === FieldType.FILE)
    return <UploadFile mediaId={answer} onUpload={onAnswer} onBusy={onBusy} disabled={disabled} />;
  if (answerType !== FieldType.TEXT && answerType !== FieldType.NUMBER) return null;
  const isNumeric = answerType === FieldType.NUMBER;
  return (
    <Input
      aria-label={question.question}
      placeholder={question.ansPlaceHolder}
      value={answer ?? ''}
      onChangeText={onAnswer}
      isNumeric={isNumeric}
      keyboardType={isNumeric ? 'numeric' : 'default'}
      disabled={disabled}
    />
  );
}

const styles = StyleSheet.create({ form: { gap: 24 }, question: { gap: 8 } });
