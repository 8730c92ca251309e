export { progressOf, withPack } from './packRules';
export {
  useQuestionPack,
  type PackActions,
  useQuestionPacks,
  usePackEvent,
} from './useQuestionPack';
