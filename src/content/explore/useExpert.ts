import { AuthorsApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { dataOf } from '@/core/requests';

export const useExpert = (id: string) =>
  useApi(`expert_${id}`, () => dataOf(AuthorsApi.get(id), ({ author }) => author));
