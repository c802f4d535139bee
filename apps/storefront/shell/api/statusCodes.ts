/** The values of `statusCode` in the body of a consumer-API answer. */
export const API_SUCCESS_STATUS_CODE = 0;
export const API_UNAUTHORIZED_CODE = 401;
export const API_SESSION_GONE_CODE = 999;
export const API_TOO_MANY_REQUESTS_CODE = 429;
export const API_FAILURE_STORE_DELETED_CODE = 410;
