import { onDeviceLink } from './deviceLinks';
import { controls } from './recording';

const links: string[] = [];
const readers = new Set<() => void>();

function open(link: string) {
  links.push(link);
  readers.forEach(read => read());
}

// Subscribe at once, so that no link is missed.
onDeviceLink(open);

export const linkControls = controls('openedLinks', {
  /** Simulates that a link opens the app. */
  open,
});

export type LinkReader = (handler: (link: string) => void) => () => void;

/**
 * Creates a reader for the links that open the app. It gets each link once, in order. Links that
 * arrive while it has no handler are kept, including the one that launched the app. Calling it
 * returns a function that unsubscribes.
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
