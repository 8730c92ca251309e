export type { ApiFailure, ApiResult } from './apiResult';
export { confirmed } from './confirmed';
export { setHeaderGenerator } from './headers';
export { path } from './path';
export { photoPart } from './photoPart';
export { dataOf, RequestError } from './requestError';
export { apiDelete, get, head, patch, post, postPhoto, put } from './verbs';
export { gqlQuery } from './gqlQuery';
export { useQuery } from './useQuery';
