import { get, path } from '@/core/requests';

export const TopicsApi = {
  all: () => get('/topics/'),

  get: (id: string) => get(path('/topics/{id}', { id })),
};
