import { getAuthHost } from '@storefront/shell/AppConfig';
import type { ApiClient } from '@storefront/shell/api/ApiClient';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { APIService } from './APIService';

type LoginCheck = {
  /** Whether the number has an account; null when the check failed. */
  registered?: boolean | null;
};

/** The shopper who has proved to own the number; further fields are passed on. */
type VerifiedLogin = { customer_id: string | number; token: string; name?: string };

type SignUp = { mobile: string; email: string; name: string; password?: string };

export class AuthAPIService extends APIService {
  static create(endpoint: string, client: ApiClient) {
    return new AuthAPIService(endpoint, client);
  }

  static createV1(host: string, client: ApiClient) {
    return AuthAPIService.create(`${host}/api/v1/auth`, client);
  }

  async fetchMobileNumberInfo(mobile: string) {
    const endpoint = `${this.endpoint}/login-check`;
    const response = await this.client.get<LoginCheck>({ endpoint, queryParams: { mobile } });
    // An answer that can't be read, or that reports a fault, says nothing about the number.
    const isRefused = response?.statusCode >= 400 && response.statusCode < 500;
    return this.handleResponse(response, isRefused ? 'Invalid mobile number' : undefined);
  }

  async smsOtp(mobile: string): Promise<void> {
    const endpoint = `${this.endpoint}/sms-otp`;
    await this.handleResponse(await this.client.get({ endpoint, queryParams: { mobile } }));
  }

  async verifyOtp(otp: string) {
    const endpoint = `${this.endpoint}/verify-otp`;
    return this.handleResponse(await this.client.post<VerifiedLogin>({ endpoint, queryParams: { otp } }));
  }

  async signup({ mobile, email, name, password = '' }: SignUp) {
    const endpoint = `${this.endpoint}/signup`;
    return this.handleResponse(await this.client.post({ endpoint, body: { mobile, email, name, password } }));
  }
}

export const AuthService = AuthAPIService.createV1(getAuthHost(), getApiClient());
