import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';

import experts from '../../../server/content/experts/items.json';
import de from '../../../server/content/packs/de-DE.json';
import en from '../../../server/content/packs/en-US.json';
import fr from '../../../server/content/packs/fr-FR.json';
import packs from '../../../server/content/packs/items.json';
import { ball, box, oval } from '../art/forms';
import { fill, group } from '../art/node';
import { white } from '../art/palette';
import { toSvg } from '../art/toSvg';
import { expertPictures } from '../pictures/experts';
import { subtitle } from './subtitle';

const FOLDER = 'assets/remote/clips';
const [WIDTH, HEIGHT] = [540, 960];
const FRAMES_PER_SECOND = 12;

type Texts = Record<string, { title: string; video?: string[] }>;
const LANGUAGES: Record<string, Texts> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

/** Long enough to read it aloud. */
const secondsFor = (text: string) => 1.5 + text.length * 0.055;

interface Clip {
  name: string;
  colour: string;
  /** Who speaks. */
  expert: string;
  sentences: string[];
}

/**
 * The expert speaks in a round window, and one sentence follows the other. Tall phones show no more than the
 * middle, 400 points wide.
 */
function frameAt({ colour, expert, sentences }: Clip, second: number) {
  let from = 0;
  const current = sentences.findIndex(text => {
    if (second < from + secondsFor(text)) return true;
    from += secondsFor(text);
    return false;
  });
  const shown = Math.min((second - from) / 0.35, 1);
  const sway = Math.sin(second * 1.3);
  return toSvg(WIDTH, HEIGHT, [
    fill(box(0, 0, WIDTH, HEIGHT), colour),
    fill(oval(WIDTH / 2, HEIGHT + 60, 460, 340), white, 0.1),
    fill(ball(WIDTH / 2, 330, 200), white, 0.2),
    group(
      [
        fill(ball(0, 0, 186), white, 0.75),
        group(expertPictures[`experts/${expert}`]!.art, {
          at: [-186 + sway * 3, -162 - Math.abs(Math.sin(second * 5)) * 5],
          scale: 1.24,
        }),
      ],
      { at: [WIDTH / 2, 330], clip: ball(0, 0, 186) },
    ),
    group(subtitle(sentences[current] ?? '', WIDTH / 2, 640, 380), {
      at: [0, (1 - shown) * 14],
      opacity: shown,
    }),
  ]);
}

/** Needs ffmpeg. */
async function drawClip(clip: Clip) {
  const seconds = clip.sentences.reduce((sum, text) => sum + secondsFor(text), 0);
  const file = `${FOLDER}/${clip.name}`;
  const raw = `-f rawvideo -pix_fmt rgba -s ${WIDTH}x${HEIGHT} -r ${FRAMES_PER_SECOND} -i -`;
  const film = '-c:v libx264 -preset slower -tune animation -crf 30 -pix_fmt yuv420p';
  const options = `-v error -y ${raw} ${film} -movflags +faststart ${file}.mp4`;
  const encoder = spawn('ffmpeg', options.split(' '), { stdio: ['pipe', 'inherit', 'inherit'] });
  for (let frame = 0; frame < seconds * FRAMES_PER_SECOND; frame += 1) {
    const svg = Buffer.from(frameAt(clip, frame / FRAMES_PER_SECOND));
    const pixels = await sharp(svg).ensureAlpha().raw().toBuffer();
    if (!encoder.stdin.write(pixels)) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  await once(encoder, 'close');
  await sharp(Buffer.from(frameAt(clip, 1)))
    .webp({ quality: 80 })
    .toFile(`${file}.webp`);
  return [clip.name, Math.round(seconds)] as const;
}

const clips = Object.entries(LANGUAGES).flatMap(([language, texts]) =>
  packs.flatMap((pack): Clip[] => {
    const sentences = texts[pack.id]?.video;
    const expert = experts.find(({ id }) => id === pack.expert);
    if (!sentences || !expert) return [];
    const name = `${pack.id}-${language}`;
    return [{ name, colour: expert.color, expert: expert.picture, sentences }];
  }),
);

/** The video of each guided pack, with what the expert says; the index tells how many seconds it takes. */
export async function drawClips() {
  mkdirSync(FOLDER, { recursive: true });
  const lengths = [];
  for (const clip of clips) lengths.push(await drawClip(clip));
  const index = JSON.stringify(Object.fromEntries(lengths), null, 2);
  writeFileSync(`${FOLDER}/index.json`, `${index}\n`);
}
