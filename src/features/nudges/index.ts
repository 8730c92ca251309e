export { NudgeMyPartner } from './NudgeMyPartner';
