export type { ApiFailure, ApiResult } from './apiResult';
export { setHeaderGenerator } from './headers';
export { path, type RequestPath } from './path';
export { dataOf, RequestError } from './requestError';
export type { RequestOptions } from './send';
export type { TokenSource } from './tokenSource';
export { apiDelete, get, head, patch, post, postPhoto, put } from './verbs';
export { gqlQuery } from './gqlQuery';
export { useQuery } from './useQuery';
