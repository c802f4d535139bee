import { getUserHost } from '@storefront/shell/AppConfig';
import type { ApiClient } from '@storefront/shell/api/ApiClient';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { APIService } from './APIService';

/** The server's record of the shopper; further fields are passed on. */
type UserProfile = {
  customer_id?: string | number;
  token?: string;
  name?: string;
  email?: string;
  mobile?: string;
};

export class UserAPIService extends APIService {
  static create(endpoint: string, client: ApiClient) {
    return new UserAPIService(endpoint, client);
  }

  static createV1(host: string, client: ApiClient) {
    return UserAPIService.create(`${host}/api/v1/user`, client);
  }

  async fetchUser() {
    const response = await this.client.get<UserProfile>({ endpoint: `${this.endpoint}/profile` });
    return this.handleResponse(response, 'failed to fetch user info');
  }

  async updateUser(fields: Partial<UserProfile>) {
    const response = await this.client.put<UserProfile>({
      endpoint: `${this.endpoint}/profile`,
      body: { ...fields },
    });
    return this.handleResponse(response, 'failed to update user');
  }
}

export const UserService = UserAPIService.createV1(getUserHost(), getApiClient());
