import { getAuthHost } from '@storefront/shell/AppConfig';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { AuthAPIService } from './AuthAPIService';

export const AuthService = AuthAPIService.createV1(getAuthHost(), getApiClient());
