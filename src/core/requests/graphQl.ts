import { Platform } from 'react-native';
import useSWR from 'swr';

import { GRAPH_CMS } from '@/lib/config';
import { hashCode } from '@/lib/utils';

import { RequestError, toFailure } from './apiResult';
import { sendHttp } from './httpClient';

const keyOf = (query: string, variables?: object) =>
  `graphql_key_${hashCode(variables ? JSON.stringify({ query, variables }) : query)}`;

/** Returns the cached reply to a query at once, and a fresh one when it has arrived. */
export function useQuery<T>(query: string, variables?: object) {
  const { data, error, mutate } = useSWR<T, unknown>(keyOf(query, variables), async () => {
    const result = await gqlQuery<T>(query, variables);
    if (result.error) {
      const failure = toFailure(result.error);
      throw new RequestError(failure.error, failure);
    }
    const { data: found, errors = [] } = result.data ?? {};
    if (found) return found;
    throw new RequestError(
      errors.map(({ message }) => message).join('\n') || 'The reply has no data',
    );
  });
  return { data, error, loading: !data && !error, refetch: () => mutate() };
}

const TIMEOUT_MS = 10_000;

/** The reply of the content system: a result, or what was wrong with the query. */
interface GqlReply<T> {
  data?: T | null;
  errors?: { message: string }[];
}

type GqlResult<T> = { data: GqlReply<T>; error?: undefined } | { data?: undefined; error: unknown };

const headers = () => ({
  Accept: '*/*',
  ...(Platform.OS !== 'web' && { 'Accept-Encoding': 'gzip' }),
  Authorization: `Bearer ${GRAPH_CMS.TOKEN}`,
});

/** Queries the content system, without the identity of the user. It never throws. */
export async function gqlQuery<T>(query: string, variables: object = {}): Promise<GqlResult<T>> {
  const request = {
    method: 'POST',
    headers: headers(),
    data: { query, variables },
    timeout: TIMEOUT_MS,
  };
  try {
    return { data: (await sendHttp<GqlReply<T>>(GRAPH_CMS.URL ?? '', request)).data };
  } catch (error) {
    return { error };
  }
}
