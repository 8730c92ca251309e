export { PackCompletedModal } from './PackCompletedModal';
export { PackQuestions } from './PackQuestions';
export { QuestionPack } from './QuestionPack';
export { QuestionPackCard } from './QuestionPackCard';
export { QuestionPacks } from './QuestionPacks';
