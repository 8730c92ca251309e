import { HtmlLabel, HtmlView, RichText, ScrollView } from '@/components';

import { Specimen } from './Specimen';

const inline = 'Ends in <b>3 days</b>, <i>or</i> <u>sooner</u>, <s>never</s>';
const document = `
<h1>Heading 1</h1><h2>Heading 2</h2><h3>Heading 3</h3>
<p>A paragraph with <strong>strong</strong>, <em>emphasised</em> and <a href="https://example.com">linked</a> words that goes on for a few lines.</p>
<blockquote>Somebody said this.</blockquote>
<ul><li>One</li><li>Another that is long enough to take more than a single line</li></ul>
<ol><li>First</li><li>Second</li></ol>`;

export const RichTextPreview = () => (
  <ScrollView inline="pv:20">
    <Specimen name="HtmlLabel" inline="ph:20">
      <HtmlLabel body>{inline}</HtmlLabel>
    </Specimen>
    <Specimen name="HtmlView" inline="ph:20">
      <HtmlView content={document} />
    </Specimen>
    <Specimen name="RichText" inline="ph:20">
      <RichText text="<p>A text of a conversation.</p>" />
    </Specimen>
  </ScrollView>
);
