import { AuthorsApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { dataOf } from '@/core/requests';

export function useExpert(id: string) {
  const { loading, ...query } = useApi(`expert_${id}`, () =>
    dataOf(AuthorsApi.get(id), ({ author }) => author),
  );
  return { ...query, isLoading: loading };
}
