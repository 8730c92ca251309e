export { Discuss } from './Discuss';
