import type { ItemForm } from '@storefront/features/cart/data/LocalCart';
import type { ProductQuestion, ProductRecord } from '@storefront/features/store/data/CatalogView';
import { readRecords } from '@storefront/shell/api/readRecords';
import { parseJson } from '@storefront/shell/storage';
import { ENQUIRY_FORM } from './enquiryForm';

/** Answers by the ids of their questions. */
export type Answers = Record<string, string | undefined>;

/** The server may have stored a number, or null for a skipped question. */
const textOf = (answer: unknown) => (answer == null ? undefined : String(answer));

export const storedAnswers = (form: readonly ProductQuestion[]): Answers =>
  Object.fromEntries(form.map(({ id, answer }) => [id, textOf(answer)]));

export const isComplete = (form: readonly ProductQuestion[], answers: Answers) =>
  form.every(({ id, required }) => !required || !!answers[id]?.trim());

type Asked = {
  product: Pick<ProductRecord, 'form' | 'enquiryForm'> | null | undefined;
  /** The answers in the phone's cart. */
  itemForm?: ItemForm;
  /** The answers in the server's cart, which may include the questions. */
  sentForm?: ItemForm;
  /** Forms from the route, as JSON. */
  formData?: string;
  isEditMode?: boolean;
  isEnquireMode?: boolean;
};

/** The forms to show, one after the other. */
export function formsOf({ product, itemForm, sentForm, formData, isEditMode, isEnquireMode }: Asked) {
  const enquiryForm = readRecords(product?.enquiryForm);
  const read = (form: unknown) => questionsOf(form, [...enquiryForm, ...ENQUIRY_FORM]);
  const form = read(product?.form);
  if (isEditMode) {
    // For a product that was made for one shopper, only the cart has the questions.
    const questions = [form, read(sentForm), read(itemForm)].find(hasQuestions);
    return questions ? [withAnswers(questions, readRecords(itemForm))] : [];
  }
  if (formData) {
    const forms = parseJson(formData);
    return Array.isArray(forms) ? forms.map(read) : [];
  }
  const forms = [isEnquireMode ? read(enquiryForm) : [], form].filter(hasQuestions);
  return forms.length || !isEnquireMode ? forms : [ENQUIRY_FORM];
}

const hasQuestions = (form: ProductQuestion[]) => form.length > 0;

/**
 * Carts and orders may keep answers without their questions. If the shopper bought a product that the seller
 * offered in reply to an enquiry, the enquiry's questions are used.
 */
const questionsOf = (form: unknown, enquired: ProductQuestion[]): ProductQuestion[] =>
  readRecords(form as (Partial<ProductQuestion> & { id: string })[]).map(kept => {
    const known = kept.question ? undefined : enquired.find(({ id }) => id === kept.id);
    const question = kept.question ?? known?.question ?? '';
    const answerType = kept.answerType ?? known?.answerType ?? '';
    return { ...known, ...kept, question, answerType };
  });

const withAnswers = (questions: ProductQuestion[], itemForm: ItemForm) =>
  questions.map(question => ({
    ...question,
    answer: itemForm.find(({ id }) => id === question.id)?.answer ?? question.answer,
  }));

/** The answers in the form that the cart stores. */
export const itemFormOf = (form: readonly ProductQuestion[], answers: Answers): ItemForm =>
  form.map(({ id, answerType }) => ({ id, answer: answers[id], answerType }));

/**
 * The message to the seller: the first form has the shopper's contact details, the last one their question.
 */
export function enquiryOf(forms: readonly ProductQuestion[][], answers: readonly Answers[]) {
  const [first = [], ...others] = forms.map((form, at) =>
    form.map(question => ({ ...question, answer: answers[at]?.[question.id] })),
  );
  const last = others
    .at(-1)
    ?.map(({ id, answer, answerType, question }) => ({ id, answer, answerType, question }));
  return {
    contactInfo: first[0]?.answer,
    text: first[1]?.answer,
    formData: JSON.stringify(last ? [first, last] : [first]),
  };
}
