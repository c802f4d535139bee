export const HEADER_TEXT = 'Help us with a few details';
export const FORM_SEPARATOR_TEXT = 'The seller wants a few additional details';
export const FORM_CTA = { SUBMIT_QUERY: 'Submit query', PROCEED_TO_CART: 'Proceed to Cart' };
