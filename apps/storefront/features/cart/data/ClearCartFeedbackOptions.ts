import { dataOf } from '@storefront/shell/api/dataOf';
import { ClearCartFeedbackOptionsEndpoint } from '@storefront/shell/api/endpoints';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { CART_API_ERRORS } from './CartView';

/** The questions to a shopper who has cleared carts. */
export type FeedbackOptions = {
  title?: string;
  multiSelectOptions?: string[];
  inputTextOptionConfig?: { placeholder?: string; maxCharacterLimit?: number };
};

type ClearCartFeedbackOptions = {
  individualFeedbackOptions?: FeedbackOptions;
  bulkFeedbackOptions?: FeedbackOptions;
};

export async function fetchClearCartFeedbackOptionsApi() {
  const response = await getApiClient().get<ClearCartFeedbackOptions>({
    endpoint: ClearCartFeedbackOptionsEndpoint,
  });
  return dataOf(response, CART_API_ERRORS.FEEDBACK_OPTIONS);
}

export const FetchClearCartFeedbackOptions = defineEndpoint({
  name: 'FetchClearCartFeedbackOptions',
  key: () => 'clear-cart-feedback-options',
  fetch: fetchClearCartFeedbackOptionsApi,
});
