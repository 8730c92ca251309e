export {
  type ApiFailure,
  type ApiResult,
  confirmed,
  dataOf,
  isRefused,
  RequestError,
  toFailure,
} from './apiResult';
export { setHeaderGenerator } from './headers';
export { path } from './path';
export { photoPart } from './photoPart';
export { delayRequestsUntil } from './send';
export { apiDelete, get, head, patch, post, postPhoto, put } from './verbs';
export { gqlQuery, useQuery } from './graphQl';
