import { assertSuccess } from '@storefront/shell/api/dataOf';
import { FeedbackSubmitEndpoint } from '@storefront/shell/api/endpoints';
import { getApiClient } from '@storefront/shell/api/getApiClient';

export const SAVE_FEEDBACK_ERROR_MSG = 'Could not save the feedback';

type Feedback = { feedbacks: string[]; bulk?: boolean; cartId?: string; storeId?: string };

export async function feedbackSubmitApi({ body }: { body: Feedback }): Promise<void> {
  const { feedbacks, bulk = false, cartId = '', storeId = '' } = body;
  const response = await getApiClient().post({
    endpoint: FeedbackSubmitEndpoint,
    body: { feedbacks, bulk, cartId, storeId },
  });
  assertSuccess(response, SAVE_FEEDBACK_ERROR_MSG);
}
