import { getUserHost } from '@storefront/shell/AppConfig';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { UserAPIService } from './UserAPIService';

export const UserService = UserAPIService.createV1(getUserHost(), getApiClient());
