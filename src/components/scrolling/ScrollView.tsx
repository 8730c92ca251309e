import { ScrollView as PlatformScrollView } from 'react-native';

import { HeaderScrollView } from './HeaderScrollView';
import { scrollStyles } from './scrollStyles';
import type { ScrollViewProps } from './scrollViewProps';

export function ScrollView({ inline, style, contentContainerStyle, ...rest }: ScrollViewProps) {
  const styles = { inline, style, contentContainerStyle };
  if (rest.header || rest.imageHeader || rest.stickyHeader) {
    return <HeaderScrollView {...rest} {...styles} />;
  }
  return (
    <PlatformScrollView keyboardShouldPersistTaps="handled" {...rest} {...scrollStyles(styles)} />
  );
}
