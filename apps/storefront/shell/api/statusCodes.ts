/** What `statusCode` in the body of a consumer-API answer says. */
export const API_SUCCESS_STATUS_CODE = 0;
export const API_UNAUTHORIZED_CODE = 401;
export const API_FAILURE_STORE_DELETED_CODE = 410;
