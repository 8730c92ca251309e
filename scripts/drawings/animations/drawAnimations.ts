import { mkdirSync, writeFileSync } from 'node:fs';

import { toDocument } from '../lottie/animation';
import { catalogue } from './catalogue';

const FOLDER = 'assets/animations';

export function drawAnimations() {
  mkdirSync(FOLDER, { recursive: true });
  for (const [name, animation] of Object.entries(catalogue))
    writeFileSync(`${FOLDER}/${name}.json`, `${JSON.stringify(toDocument(animation))}\n`);
}
