export { QuestionPackCard } from './QuestionPackCard';
