import { Parser } from 'htmlparser2';

export interface HtmlElement {
  tag: string;
  /** Where a link leads. */
  href?: string;
  children: HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

/** Never fails: what isn't closed ends with the text around it. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', children: [] };
  const open = [root];
  const parser = new Parser({
    onopentag: (tag, { href }) => {
      const element: HtmlElement = { tag, href, children: [] };
      open.at(-1)?.children.push(element);
      open.push(element);
    },
    ontext: text => {
      const siblings = open.at(-1)?.children;
      const last = siblings?.at(-1);
      // The parser cuts texts at each entity.
      if (typeof last === 'string') siblings?.splice(-1, 1, last + text);
      else siblings?.push(text);
    },
    onclosetag: () => void open.pop(),
  });
  parser.end(html);
  return root.children;
}
