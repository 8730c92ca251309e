import { HtmlView } from './HtmlView';

export const RichText = ({ text }: { text: string }) => <HtmlView content={text} />;
