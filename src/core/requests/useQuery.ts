import useSWR from 'swr';

import { hashCode } from '@/lib/utils';

import { gqlQuery } from './gqlQuery';

const keyOf = (query: string, variables?: object) =>
  `graphql_key_${hashCode(variables ? JSON.stringify({ query, variables }) : query)}`;

/** The cached answer of a query at once, and a fresh one as soon as it has come. */
export function useQuery<T>(query: string, variables?: object) {
  const { data, error, mutate } = useSWR<T | undefined, unknown>(
    keyOf(query, variables),
    async () => {
      const result = await gqlQuery<T>(query, variables);
      if (result.error) throw result.error;
      const { data: found, errors } = result.data ?? {};
      if (!found && errors) throw new Error(errors.map(({ message }) => message).join('\n'));
      return found ?? undefined;
    },
  );
  return { data, error, loading: !data && !error, refetch: () => mutate() };
}
