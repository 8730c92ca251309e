export { linkReader, type LinkReader } from './openedLinks';
