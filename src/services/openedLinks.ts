import { onDeviceLink } from './deviceLinks';
import { controls } from './recording';

const links: string[] = [];
const readers = new Set<() => void>();

function open(link: string) {
  links.push(link);
  readers.forEach(read => read());
}

// From the start, so that none is missed.
onDeviceLink(open);

export const linkControls = controls('openedLinks', {
  /** Opens the app by a link. */
  open,
});

export type LinkReader = (handler: (link: string) => void) => () => void;

/**
 * Makes a reader of the links that open the app: it gets each of them once, in order. While it has
 * no handler they wait, the one that started the app among them. Reading returns what ends it.
 */
export function linkReader(): LinkReader {
  let next = 0;
  return handler => {
    const read = () => {
      while (next < links.length) handler(links[next++]!);
    };
    readers.add(read);
    read();
    return () => void readers.delete(read);
  };
}
