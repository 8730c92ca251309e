import { mkdirSync, writeFileSync } from 'node:fs';

import { roundedArt } from './roundedArt';
import { scenes } from './scenes';

const FOLDER = 'assets/registration';

/** Writes the scenes as data, for the app draws them itself. */
export function drawRegistration() {
  mkdirSync(FOLDER, { recursive: true });
  for (const [name, scene] of Object.entries(scenes)) {
    const data = { ...scene, art: scene.art.map(roundedArt) };
    writeFileSync(`${FOLDER}/${name}.json`, `${JSON.stringify(data)}\n`);
  }
}
