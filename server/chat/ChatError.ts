import { Refusal } from '../http/checks';

/** The chat service's own error codes, with the HTTP status each travels under. */
const KINDS = {
  badApiKey: { code: 2, status: 401 },
  badInput: { code: 4, status: 400 },
  notFound: { code: 16, status: 404 },
  notAllowed: { code: 17, status: 403 },
  tokenExpired: { code: 40, status: 401 },
  badSignature: { code: 43, status: 401 },
  unknownConnection: { code: 46, status: 400 },
  internal: { code: -1, status: 500 },
} as const;

export class ChatError extends Error {
  readonly code: number;
  readonly status: number;

  constructor(kind: keyof typeof KINDS, message: string) {
    super(message);
    this.code = KINDS[kind].code;
    this.status = KINDS[kind].status;
  }

  /** The error that the client gets for any failure; unexpected ones are logged. */
  static from(failure: unknown): ChatError {
    if (failure instanceof ChatError) return failure;
    if (failure instanceof Refusal) return new ChatError('badInput', failure.message);
    console.error(failure);
    return new ChatError('internal', 'The service failed');
  }

  toJSON() {
    return {
      code: this.code,
      message: this.message,
      StatusCode: this.status,
      duration: '0ms',
      more_info: '',
    };
  }
}
