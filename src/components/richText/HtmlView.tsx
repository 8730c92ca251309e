import { memo, type ReactNode, useMemo } from 'react';

import { Colors, type InlineStyle } from '@/core/theme';

import { NumberIndicator } from '../badges/NumberIndicator';
import { Column, Row } from '../layout/boxes';
import { Filler } from '../layout/spacing';
import { Label } from '../text/Label';
import { inlineHtml } from './inlineHtml';
import { asOneText, toBlocks, type HtmlElement, type HtmlNode, parseHtml } from './parseHtml';

export const RichText = ({ text }: { text: string }) => <HtmlView content={text} />;

interface HtmlListProps {
  isNumbered: boolean;
  opensDocument: boolean;
  items: ReactNode[];
}

const HtmlList = ({ isNumbered, opensDocument, items }: HtmlListProps) => (
  <Column role="list" inline="mv:20">
    {items.map((item, index) => (
      <Row top key={index} role="listitem" inline={['pb:20', { 'pt:20': opensDocument }]}>
        {isNumbered ? (
          <>
            <NumberIndicator
              index={index + 1}
              size={32}
              backgroundColor={Colors.primaryColorLight}
            />
            <Filler width={20} />
          </>
        ) : (
          <Label bodyBold aria-hidden inline="mr:8">
            •
          </Label>
        )}
        <Column inline="f:1">{item}</Column>
      </Row>
    ))}
  </Column>
);

const HtmlBlocks = ({ nodes }: { nodes: HtmlNode[] }) =>
  toBlocks(nodes).map((block, index, { length }) => (
    <HtmlBlock key={index} block={block} isFirst={index === 0} isLast={index === length - 1} />
  ));

const elementsIn = ({ children }: HtmlElement) => children.filter(node => typeof node !== 'string');

interface Props {
  block: HtmlElement;
  isFirst: boolean;
  isLast: boolean;
}

/** Browsers know heading levels, phones only headings. */
const heading = (level: number) => ({ accessibilityRole: 'header', 'aria-level': level }) as const;

function HtmlBlock({ block, isFirst, isLast }: Props) {
  const text = () => inlineHtml(asOneText(block.children));
  switch (block.tag) {
    case 'p':
      return (
        <Label body inline={isLast ? '' : 'mb:16'}>
          {text()}
        </Label>
      );
    case 'h1':
      return (
        <Label largeTitle {...heading(1)} inline="mv:24">
          {text()}
        </Label>
      );
    case 'h2':
    case 'h3':
      return (
        <Label title2Bold {...heading(block.tag === 'h2' ? 2 : 3)} inline="mv:24">
          {text()}
        </Label>
      );
    case 'blockquote':
      return (
        <Row inline="mv:40">
          <Column inline="w:4 as:stretch bg:@primaryColor btlr:4 btrr:4" />
          <Label title2Bold inline="ml:16">
            {text()}
          </Label>
        </Row>
      );
    case 'ol':
    case 'ul':
      return (
        <HtmlList
          isNumbered={block.tag === 'ol'}
          opensDocument={isFirst}
          items={elementsIn(block).map((item, index) => (
            <HtmlBlocks key={index} nodes={item.children} />
          ))}
        />
      );
    case 'tr':
      return (
        <Row top inline="mb:16">
          {elementsIn(block).map((cell, index) => (
            <Column key={index} inline="f:1 mr:8">
              <HtmlBlocks nodes={cell.children} />
            </Column>
          ))}
        </Row>
      );
    default:
      return <HtmlBlocks nodes={block.children} />;
  }
}

interface HtmlViewProps {
  content: string;
  inline?: InlineStyle;
}

/** A document of the content system in the app's typography. */
export const HtmlView = memo(function HtmlView({ content, inline }: HtmlViewProps) {
  const nodes = useMemo(() => parseHtml(content), [content]);
  return (
    <Column inline={inline}>
      <HtmlBlocks nodes={nodes} />
    </Column>
  );
});
