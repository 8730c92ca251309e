import { continueTexts } from './continueTexts';
import { dragLists } from './dragLists';
import { followBuild } from './followBuild';
import { moveFocusByArrows } from './moveFocusByArrows';
import { preventPictureDrags } from './preventPictureDrags';
import { preventStraySelection } from './preventStraySelection';
import { scrollFromBeside } from './scrollFromBeside';
import { stayAboveKeyboard } from './stayAboveKeyboard';

/** Makes browsers do what phones do by themselves. */
export function adaptToBrowser() {
  followBuild();
  stayAboveKeyboard();
  continueTexts();
  dragLists();
  scrollFromBeside();
  moveFocusByArrows();
  preventPictureDrags();
  preventStraySelection();
}
