import experts from '../../../server/content/experts/items.json';
import de from '../../../server/content/packs/de-DE.json';
import en from '../../../server/content/packs/en-US.json';
import fr from '../../../server/content/packs/fr-FR.json';
import packs from '../../../server/content/packs/items.json';
import { box, halfHeart, oval } from '../art/forms';
import { fill, group } from '../art/node';
import type { Node } from '../art/node';
import { ink, white } from '../art/palette';
import { drawnAt } from '../lottie/drawnAt';
import { HEIGHT, MIDDLE, WIDTH } from './film';
import type { Film } from './film';
import { smallSofas } from './smallSofas';
import { smallStorms } from './smallStorms';
import { subtitle } from './subtitle';

const films: Record<string, Film> = {
  cpackteapot00000000000001: smallStorms,
  cpackcloser00000000000001: smallSofas,
};

type Texts = Record<string, { title: string; video?: string[] }>;
const LANGUAGES: Record<string, Texts> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

/** The time that it takes to read the text aloud. */
const secondsFor = (text: string) => 1.8 + text.length * 0.055;

export interface Clip extends Film {
  name: string;
  /** The expert's. */
  colour: string;
  sentences: string[];
}

/** The film of each guided pack, with what its expert says, in each language. */
export const clips = Object.entries(LANGUAGES).flatMap(([language, texts]) =>
  packs.flatMap((pack): Clip[] => {
    const sentences = texts[pack.id]?.video;
    const film = films[pack.id];
    const colour = experts.find(({ id }) => id === pack.expert)?.color;
    return film && sentences && colour
      ? [{ ...film, name: `${pack.id}-${language}`, colour, sentences }]
      : [];
  }),
);

export const lengthOf = ({ sentences }: Clip) =>
  sentences.reduce((sum, text) => sum + secondsFor(text), 0);

/** The scene and its sentence at `second`, how long both have been visible, and how long they will be. */
function sceneAt({ sentences, scenes }: Clip, second: number) {
  let from = 0;
  let index = 0;
  while (index < sentences.length - 1 && second >= from + secondsFor(sentences[index]!))
    from += secondsFor(sentences[index++]!);
  const text = sentences[index]!;
  const isLast = index === sentences.length - 1;
  const rest = isLast ? Infinity : from + secondsFor(text) - second;
  return { text, layers: scenes[index] ?? [], since: second - from, rest };
}

const FADE = 0.2;

export function frameAt(clip: Clip, second: number): Node[] {
  const { text, layers, since, rest } = sceneAt(clip, second);
  const shown = Math.min(since / FADE, rest / FADE, 1);
  return [
    fill(box(0, 0, WIDTH, HEIGHT), clip.colour),
    fill(
      halfHeart('left', MIDDLE - 6, 60, 1240) + halfHeart('right', MIDDLE + 6, 60, 1240),
      white,
      0.07,
    ),
    fill(oval(MIDDLE, 1500, 760, 610), ink, 0.3),
    group(drawnAt(layers, since * 60), { opacity: Math.min(rest / FADE, 1) }),
    group(subtitle(text, MIDDLE, 1150, 580), { opacity: shown }),
  ];
}
