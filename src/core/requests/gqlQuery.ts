import { create, type AxiosInstance } from 'axios';
import { Platform } from 'react-native';

import { GRAPH_CMS } from '@/lib/config';

const TIMEOUT_MS = 10_000;

/** The answer of the content system: a result, or what was wrong with the query. */
interface GqlAnswer<T> {
  data?: T | null;
  errors?: { message: string }[];
}

type GqlResult<T> =
  { data: GqlAnswer<T>; error?: undefined } | { data?: undefined; error: unknown };

let client: AxiosInstance | undefined;

const getClient = () =>
  (client ??= create({
    baseURL: GRAPH_CMS.URL,
    timeout: TIMEOUT_MS,
    headers: {
      Accept: '*/*',
      'Content-Type': 'application/json',
      ...(Platform.OS !== 'web' && { 'Accept-Encoding': 'gzip' }),
      Authorization: `Bearer ${GRAPH_CMS.TOKEN}`,
    },
  }));

/** Asks the content system, which knows no users. It never throws. */
export async function gqlQuery<T>(query: string, variables: object = {}): Promise<GqlResult<T>> {
  try {
    return { data: (await getClient().post<GqlAnswer<T>>('', { query, variables })).data };
  } catch (error) {
    return { error };
  }
}
