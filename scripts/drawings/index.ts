/*
 * Runs the drawing tasks named on the command line, or all of them when none is named.
 */
import { drawAnimations } from './animations/drawAnimations';
import { drawClips } from './clips/drawClips';
import { drawIcons } from './icons/drawIcons';
import { drawAppIcons } from './logos/drawAppIcons';
import { drawWordMarks } from './logos/letters';
import { drawIllustrations } from './pictures/drawIllustrations';
import { drawRemotePictures } from './pictures/drawRemotePictures';
import { drawRegistration } from './registration/drawRegistration';

/**
 * The keys are the names accepted as arguments. Tasks run in this order, whatever the order of the
 * arguments.
 */
const tasks: Record<string, () => void | Promise<void>> = {
  icons: drawIcons,
  wordmarks: drawWordMarks,
  appicons: drawAppIcons,
  animations: drawAnimations,
  illustrations: drawIllustrations,
  pictures: drawRemotePictures,
  registration: drawRegistration,
  clips: drawClips,
};

async function main() {
  const wanted = process.argv.slice(2);
  for (const [name, draw] of Object.entries(tasks)) {
    if (wanted.length && !wanted.includes(name)) continue;
    // Awaited one by one, so a task that fails ends the run before the later ones start.
    await draw();
    console.log(`drew ${name}`);
  }
}

void main();
