import lengths from '../../../assets/remote/clips/index.json';
import type { Guide } from '../../../contract/contentShared';
import { expertIn } from '../../content/experts';
import type { Call } from '../../http/Call';
import { contentImage } from '../../pictures/contentImage';

/** The expert who leads through a pack in a video, where it has one, as its questions show it. */
export function guideOf(call: Call, pack: { id: string; expert?: string }): Guide | undefined {
  const expert = pack.expert && expertIn(call.language, pack.expert);
  const name = `${pack.id}-${call.language}`;
  const videoDuration = (lengths as Record<string, number>)[name];
  if (!expert || !videoDuration) return undefined;
  const { id, headline, color } = expert;
  return {
    image: contentImage(call, expert.picture),
    videoUrl: `${call.origin}/bucket/clips/${name}.mp4`,
    screenshotUrl: contentImage(call, `clips/${name}`).url,
    videoDuration,
    matchesRequestedLanguage: true,
    author: { id, name: expert.name, headline, color: { hex: color } },
  };
}
