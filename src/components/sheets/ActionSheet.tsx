import { ActionSheetProvider, type ActionSheetProviderRef } from '@expo/react-native-action-sheet';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OpenSheet } from '@/core/hooks';

/** Opens every new `sheet`. Only for browsers, which display it in a modal, wherever this is rendered. */
export function ActionSheet({ sheet }: { sheet: Parameters<OpenSheet> }) {
  const provider = useRef<ActionSheetProviderRef>(null);
  useEffect(() => provider.current?.showActionSheetWithOptions(...sheet), [sheet]);
  return (
    <View style={styles.outside}>
      <ActionSheetProvider ref={provider} useCustomActionSheet useNativeDriver={false}>
        <></>
      </ActionSheetProvider>
    </View>
  );
}

const styles = StyleSheet.create({ outside: { position: 'absolute' } });
