import { get, path } from '@/core/requests';
import type { AuthorAnswer } from '@contract/explore';

export const AuthorsApi = {
  get: (id: string) => get<AuthorAnswer>(path('/author/{id}', { id })),
};
