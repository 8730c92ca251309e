import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';

import { toSvg } from '../art/toSvg';
import { clips, frameAt, lengthOf } from './clips';
import type { Clip } from './clips';
import { HEIGHT, WIDTH } from './film';

const FOLDER = 'assets/remote/clips';
const FRAMES_PER_SECOND = 24;
/** The moment that the poster shows: the first sentence is visible. */
const POSTER_SECOND = 0.3;

/** A format that every phone and browser plays, with a key frame each second, so that seeking is quick. */
const encoding = [
  '-vf scale=out_color_matrix=bt709:out_range=tv,format=yuv420p',
  '-colorspace bt709 -color_primaries bt709 -color_trc bt709 -color_range tv',
  `-c:v libx264 -profile:v main -preset slow -tune animation -crf 29 -refs 3 -level 4.0 -g ${FRAMES_PER_SECOND}`,
  // So that every machine writes the same bytes.
  '-threads 2 -fflags +bitexact -flags:v +bitexact -movflags +faststart',
].join(' ');

const render = (clip: Clip, second: number) =>
  sharp(Buffer.from(toSvg(WIDTH, HEIGHT, frameAt(clip, second)))).removeAlpha();

async function drawClip(clip: Clip) {
  const seconds = lengthOf(clip);
  const file = `${FOLDER}/${clip.name}`;
  const raw = `-f rawvideo -pix_fmt rgb24 -s ${WIDTH}x${HEIGHT} -r ${FRAMES_PER_SECOND} -i -`;
  const options = `-v error -y ${raw} ${encoding} ${file}.mp4`;
  const encoder = spawn('ffmpeg', options.split(' '), { stdio: ['pipe', 'inherit', 'inherit'] });
  for (let frame = 0; frame < seconds * FRAMES_PER_SECOND; frame += 1) {
    const pixels = await render(clip, frame / FRAMES_PER_SECOND)
      .raw()
      .toBuffer();
    if (!encoder.stdin.write(pixels)) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  await once(encoder, 'close');
  await render(clip, POSTER_SECOND).webp({ quality: 82, effort: 6 }).toFile(`${file}.webp`);
  return [clip.name, Math.round(seconds)] as const;
}

/** The video of each guided pack; the index tells how many seconds it takes. Needs ffmpeg. */
export async function drawClips() {
  if (spawnSync('ffmpeg', ['-version']).error) {
    console.log('ffmpeg is not installed: the clips stay as they are');
    return;
  }
  mkdirSync(FOLDER, { recursive: true });
  const lengths = await Promise.all(clips.map(drawClip));
  const index = JSON.stringify(Object.fromEntries(lengths), null, 2);
  writeFileSync(`${FOLDER}/index.json`, `${index}\n`);
}
