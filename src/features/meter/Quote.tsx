import { Column, Label } from '@/components';
import type { TextKey, TextOptions } from '@/core/texts';
import { Colors, parseInline, type InlineStyle } from '@/core/theme';

interface Props {
  tr: TextKey;
  trOptions?: TextOptions;
  /** Good news; counts before `error`. */
  success?: boolean;
  error?: boolean;
  inline?: InlineStyle;
  testID?: string;
}

/** A text with a coloured bar at its side. */
export function Quote({ tr, trOptions, success, error, inline, testID }: Props) {
  const [bar, background] = success
    ? [Colors.tertiaryColor, Colors.tertiaryColorLight]
    : [error ? Colors.fandango : Colors.primaryColor, Colors.primaryColorLighter];
  return (
    <Column
      style={[
        parseInline(inline),
        parseInline('br:4 blw:4 p:12'),
        { borderLeftColor: bar, backgroundColor: background },
      ]}
    >
      <Label caption1 tr={tr} trOptions={trOptions} testID={testID} />
    </Column>
  );
}
