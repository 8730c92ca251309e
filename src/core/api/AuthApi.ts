import { apiDelete, post } from '@/core/requests';
import type { LogoutRequest, RegisterAnswer, RegisterRequest } from '@contract/user';

export const AuthApi = {
  /** Accepted with status 202, so that a success has no data either. */
  deleteAccount: () => apiDelete('/authV2/account'),

  logout: (deviceToken: string) =>
    post('/auth/account/logout', { deviceToken } satisfies LogoutRequest),

  register: (
    email: RegisterRequest['email'],
    locale: RegisterRequest['locale'],
    experiments: RegisterRequest['experiments'],
  ) =>
    post<RegisterAnswer>('/auth/register', {
      email,
      locale,
      experiments,
    } satisfies RegisterRequest),
};
