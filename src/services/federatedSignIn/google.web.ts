export { localGoogle as google } from './localGoogle';
