import { Parser } from 'htmlparser2';

export interface HtmlElement {
  tag: string;
  /** A link's address. */
  href?: string;
  children: HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

/** Tags that are left out. Texts from other programs often begin with their styles. */
const unseen = ['script', 'style', 'title'];

/** Never fails: a tag that isn't closed ends with its parent. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', children: [] };
  const open = [root];
  const parser = new Parser({
    onopentag: (tag, { href }) => {
      const element: HtmlElement = { tag, href, children: [] };
      if (!unseen.includes(tag)) open.at(-1)?.children.push(element);
      open.push(element);
    },
    ontext: text => {
      const siblings = open.at(-1)?.children;
      const last = siblings?.at(-1);
      // The parser splits texts at each entity.
      if (typeof last === 'string') siblings?.splice(-1, 1, last + text);
      else siblings?.push(text);
    },
    onclosetag: () => void open.pop(),
  });
  parser.end(html);
  return root.children;
}

/** Block-level tags. */
const blocks = new Set(
  `p h1 h2 h3 h4 h5 h6 blockquote ol ul li dl dt dd div section article header footer main hr pre
  figure figcaption table caption thead tbody tfoot tr th td`.split(/\s+/),
);

const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && blocks.has(node.tag);

const isBlank = (node: HtmlNode) => typeof node === 'string' && !node.trim();

/** Treats line breaks in the source as spaces. */
const spaced = (node: HtmlNode): HtmlNode =>
  typeof node === 'string'
    ? node.replace(/[^\S\u00A0]+/g, ' ')
    : { ...node, children: node.children.map(spaced) };

/** Wraps content between the blocks of a document in paragraphs. */
export function toBlocks(nodes: HtmlNode[]): HtmlElement[] {
  const result: HtmlElement[] = [];
  let loose: HtmlNode[] = [];
  const endParagraph = () => {
    if (!loose.every(isBlank)) result.push({ tag: 'p', children: loose });
    loose = [];
  };
  for (const node of nodes) {
    if (isBlock(node)) {
      endParagraph();
      result.push(node);
    } else {
      loose.push(spaced(node));
    }
  }
  endParagraph();
  return result;
}

/** For places that hold a single text: joins the paragraphs with empty lines. */
export const asOneText = (nodes: HtmlNode[]): HtmlNode[] =>
  toBlocks(nodes).flatMap((block, index) =>
    index === 0 ? block.children : ['\n\n', ...block.children],
  );
