import type { ProductQuestion } from '@storefront/features/store/data/CatalogView';

/** The questions of an enquiry when the seller has none of their own. */
export const ENQUIRY_FORM: ProductQuestion[] = [
  {
    id: 'question-id-1',
    question: 'Whatsapp Number',
    answerType: 'TEXT',
    ansPlaceHolder: 'Input your whatsapp number here',
    required: false,
  },
  {
    id: 'question-id-2',
    question: 'What is your enquiry?',
    answerType: 'TEXT',
    ansPlaceHolder: 'Input your enquiry here',
    required: true,
  },
];
