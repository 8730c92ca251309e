import type { Node } from './node';

let clips = 0;

function draw(node: Node): string {
  if ('d' in node) {
    const paint = node.stroke
      ? `fill="none" stroke="${node.stroke}" stroke-width="${node.width}" stroke-linecap="round" stroke-linejoin="round"${node.dash ? ` stroke-dasharray="${node.dash.join(' ')}"` : ''}`
      : `fill="${node.fill}"`;
    const opacity = node.opacity === undefined ? '' : ` opacity="${node.opacity}"`;
    return `<path d="${node.d}" ${paint}${opacity}/>`;
  }
  const { at, rotate, scale, opacity, clip, children } = node;
  const transform = [
    at && `translate(${at.join(' ')})`,
    rotate && `rotate(${rotate})`,
    scale !== undefined && `scale(${[scale].flat().join(' ')})`,
  ]
    .filter(Boolean)
    .join(' ');
  const id = clip && `clip${++clips}`;
  const attributes = [
    transform && `transform="${transform}"`,
    opacity !== undefined && `opacity="${opacity}"`,
    clip && `clip-path="url(#${id})"`,
  ]
    .filter(Boolean)
    .join(' ');
  const mask = clip ? `<clipPath id="${id}"><path d="${clip}"/></clipPath>` : '';
  return `${mask}<g ${attributes}>${children.map(draw).join('')}</g>`;
}

export const toSvg = (width: number, height: number, children: Node[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${children
    .map(draw)
    .join('')}</svg>`;
