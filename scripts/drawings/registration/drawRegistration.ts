import { mkdirSync, writeFileSync } from 'node:fs';
import svgpath from 'svgpath';

import type { Node } from '../art/node';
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

/** Shorter outlines, as fine as a drawing of this size can show; what a clip would cut off is inside already. */
function roundedArt(node: Node): Node {
  if ('d' in node) return { ...node, d: svgpath(node.d).rel().round(1).toString() };
  const { clip: _clip, ...group } = node;
  return { ...group, children: node.children.map(roundedArt) };
}
