import { ENQUIRY_FORM } from './enquiryForm';
import { enquiryOf, formsOf, isComplete, storedAnswers } from './productForms';

const name = { id: 'name', question: 'Name on it?', answerType: 'TEXT', required: true };
const size = { id: 'size', question: 'How many guests?', answerType: 'NUMBER' };
const form = [name, size];
const enquiryForm = [{ id: 'why', question: 'What for?', answerType: 'TEXT' }];
const itemForm = [{ id: 'size', answer: 12, answerType: 'NUMBER' }];

it.each([
  { case: 'for the cart', asked: { product: { form, enquiryForm } }, shown: [form] },
  {
    case: 'with an enquiry',
    asked: { product: { form, enquiryForm }, isEnquireMode: true },
    shown: [enquiryForm, form],
  },
  {
    case: 'with an enquiry about what has no questions',
    asked: { product: { form: [], enquiryForm: [] }, isEnquireMode: true },
    shown: [ENQUIRY_FORM],
  },
  {
    case: 'that came along',
    asked: { product: { form }, formData: JSON.stringify([[size]]) },
    shown: [[size]],
  },
  { case: 'that came along broken', asked: { product: { form }, formData: '[[{' }, shown: [] },
  {
    case: 'of a line in the cart',
    asked: { product: { form }, itemForm, isEditMode: true },
    shown: [
      [
        { ...name, answer: undefined },
        { ...size, answer: 12 },
      ],
    ],
  },
  {
    case: 'of a line that the catalogue does not know',
    asked: { product: null, itemForm: [{ ...size, answer: 12 }], isEditMode: true },
    shown: [[{ ...size, answer: 12 }]],
  },
  {
    case: 'of such a line that was changed since the server has told of it',
    asked: { product: null, itemForm, sentForm: [{ ...size, answer: 2 }, name], isEditMode: true },
    shown: [
      [
        { ...size, answer: 12 },
        { ...name, answer: undefined },
      ],
    ],
  },
  {
    case: 'of an offer that followed an enquiry',
    asked: {
      product: { enquiryForm },
      itemForm: [{ id: 'why', answer: 'A gift', answerType: 'TEXT' }],
      isEditMode: true,
    },
    shown: [[{ ...enquiryForm[0], answer: 'A gift' }]],
  },
  {
    case: 'of an order that followed an enquiry',
    asked: { product: null, formData: '[[{"id":"question-id-2","answer":"Blue?","question":null}]]' },
    shown: [[{ ...ENQUIRY_FORM[1], answer: 'Blue?' }]],
  },
  {
    case: 'that a server without any sends',
    asked: { product: { form: null as never }, itemForm: null as never, isEditMode: true },
    shown: [],
  },
])('shows the forms $case', ({ asked, shown }) => {
  expect(formsOf(asked)).toEqual(shown);
});

it('has no answer to what was passed over, and texts for all others', () => {
  expect(
    storedAnswers([
      { ...name, answer: null },
      { ...size, answer: 12 },
    ]),
  ).toEqual({ size: '12' });
});

it('takes no blanks for an answer', () => {
  expect(isComplete(form, { name: '  ' })).toBe(false);
  expect(isComplete(form, { name: ' Meera ' })).toBe(true);
});

it('tells the seller how to reach the shopper, the question, and all answers', () => {
  const [number, question] = ENQUIRY_FORM;
  const answers = [{ 'question-id-1': '98', 'question-id-2': 'Is it blue?' }, { name: 'Meera' }];
  const { contactInfo, text, formData } = enquiryOf([ENQUIRY_FORM, form], answers);
  expect([contactInfo, text]).toEqual(['98', 'Is it blue?']);
  expect(JSON.parse(formData)).toEqual([
    [
      { ...number, answer: '98' },
      { ...question, answer: 'Is it blue?' },
    ],
    [
      { id: 'name', answer: 'Meera', answerType: 'TEXT', question: 'Name on it?' },
      { id: 'size', answerType: 'NUMBER', question: 'How many guests?' },
    ],
  ]);
});
