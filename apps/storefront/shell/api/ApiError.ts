/** The body of every consumer-API answer. */
export type ApiEnvelope<Data = unknown> = {
  statusCode: number;
  statusMessage?: string;
  data?: Data;
  /** Field → message, when the server refused what was typed. */
  errors?: Record<string, string> | null;
};

const TITLES: Record<number, string> = {
  400: 'Bad Request',
  401: 'Unauthorized',
  403: 'Forbidden',
  404: "There's nothing here",
  429: 'Too many requests',
};

/** The server has answered with a refusal or a fault. */
export class ApiError extends Error {
  override readonly name = 'ApiError';
  readonly errorResponse: ApiEnvelope | null;

  constructor(message: string, response?: ApiEnvelope | null) {
    super(message);
    this.errorResponse = response ?? null;
  }

  get errorCode(): number {
    return this.errorResponse?.statusCode ?? 0;
  }

  get errorMessage(): string {
    const text = this.errorResponse?.statusMessage;
    return typeof text === 'string' ? text : '';
  }

  get errors(): Record<string, string> | null {
    return this.errorResponse?.errors ?? null;
  }

  get errorTitle(): string {
    return TITLES[this.errorCode] ?? 'Ooops!';
  }

  /** Whether the requested thing doesn't exist, or no longer does. */
  isGone(): boolean {
    return this.errorCode === 404 || this.errorCode === 410;
  }

  is4xxError(): boolean {
    return this.errorCode >= 400 && this.errorCode < 500;
  }

  is5xxError(): boolean {
    return this.errorCode >= 500 && this.errorCode < 600;
  }
}
