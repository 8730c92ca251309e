import type { AuthorAnswer } from '@contract/explore';
import { get, path } from '@/core/requests';

export const AuthorsApi = {
  get: (id: string) => get<AuthorAnswer>(path('/author/{id}', { id })),
};
