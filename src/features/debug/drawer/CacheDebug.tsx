import { useMemo, useState } from 'react';

import { Column, Label, List, Pressable, Row, Separator, TextInput } from '@/components';
import { useApiCache } from '@/core/cache';
import { useClipboard, useDebounced } from '@/core/hooks';
import { Colors } from '@/core/theme';

interface Entry {
  key: string;
  value: unknown;
}

const isInternal = (key: string) => key.startsWith('$');

function matches({ key, value }: Entry, filter: string) {
  if (!filter) return !isInternal(key);
  return (
    key.toLowerCase().includes(filter) ||
    (JSON.stringify(value) ?? '').toLowerCase().includes(filter)
  );
}

const isBranch = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** A value as a collapsible tree. Tapping a leaf copies it. */
function Tree({ name, value }: { name: string; value: unknown }) {
  const [isOpen, setOpen] = useState(false);
  const { setClipboard } = useClipboard();
  if (!isBranch(value))
    return (
      <Pressable onPress={() => void setClipboard(String(value))} inline="fd:row pv:2">
        <Label caption1>{`${name}: `}</Label>
        <Label caption1 color={Colors.tertiaryColor} inline="fs:1">
          {String(value)}
        </Label>
      </Pressable>
    );
  const entries = Object.entries(value);
  const kind = Array.isArray(value) ? `[] ${entries.length} items` : `{} ${entries.length} keys`;
  return (
    <Column>
      <Pressable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} inline="pv:2">
        <Label caption1>{`${isOpen ? '▾' : '▸'} ${name ? `${name}: ` : ''}${kind}`}</Label>
      </Pressable>
      {isOpen ? (
        <Column inline="pl:12">
          {entries.map(([key, child]) => (
            <Tree key={key} name={key} value={child} />
          ))}
        </Column>
      ) : null}
    </Column>
  );
}

const Item = ({ entry, index }: { entry: Entry; index: number }) => (
  <Column inline={['p:12', index % 2 ? '' : 'bg:@primaryColorLight']}>
    <Label caption1Bold selectable>
      {entry.key}
    </Label>
    <Tree name="" value={entry.value} />
  </Column>
);

/** The cached answers, as of opening the viewer or changing its filter. */
export function CacheDebug() {
  const cache = useApiCache();
  const [filter, setFilter] = useState('');
  const { call } = useDebounced((text: string) => setFilter(text.toLowerCase()), 1000);
  const entries = useMemo(
    () =>
      [...cache.keys()]
        .map(key => ({ key, value: cache.get(key) as unknown }))
        .filter(entry => matches(entry, filter))
        .sort((a, b) => a.key.localeCompare(b.key)),
    [cache, filter],
  );
  return (
    <List
      data={entries}
      footer
      keyExtractor={({ key }, index) => `item_${key}_${index}`}
      renderItem={({ item, index }) => <Item entry={item} index={index} />}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        <Column inline="p:20">
          <Label title1Bold accessibilityRole="header">
            Cache Debug
          </Label>
          <Row inline="jc:space-between ai:center">
            <Label body>{`Showing ${entries.length} items`}</Label>
            <Column inline="f:1 ml:20">
              <TextInput placeholder="Filter" autoCapitalize="none" onChangeText={call} />
            </Column>
          </Row>
        </Column>
      }
    />
  );
}
