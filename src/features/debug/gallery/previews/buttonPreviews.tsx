import {
  Button,
  Column,
  HeaderButton,
  IconButton,
  Label,
  ScrollView,
  Avatar,
  Card,
  Pressable,
} from '@/components';

import { showClicked } from './Specimen';

const variants = [
  'native',
  'primary',
  'secondary',
  'highlight',
  'white',
  'whiteDark',
  'transparent',
  'dark',
  'light',
  'disabled',
  'loading',
  'short',
];

/** These have white text and no background, so they need a dark one. */
const onDark = new Set(['native', 'transparent']);

const titleOf = (variant: string) =>
  `${variant[0]?.toUpperCase()}${variant.slice(1).toLowerCase()} button`;

export const ButtonPreview = () => (
  <Column inline="f:1">
    <ScrollView inline="p:20">
      <Column inline="h:64" />
      <IconButton icon="commentIcon" onPress={showClicked}>
        Icon Button
      </IconButton>
      {variants.map(variant => (
        <Column key={variant} inline="mt:20">
          <Label callout inline="mb:8">
            {titleOf(variant)}
          </Label>
          <Column inline={{ 'bg:@primaryColor br:25': onDark.has(variant) }}>
            <Button {...{ [variant]: true }} onPress={showClicked}>
              {"I'm a button"}
            </Button>
          </Column>
        </Column>
      ))}
    </ScrollView>
    <HeaderButton atop icon="backIcon" onPress={showClicked} />
  </Column>
);

export const CardsPreview = () => (
  <ScrollView inline="p:20">
    <Card onPress={showClicked} inline="p:20">
      <Label body>Pressable card</Label>
    </Card>
    <Pressable onPress={showClicked} inline="fd:row ai:center p:20 mt:20 bg:@primaryColor">
      <Avatar uri="https://picsum.photos/300" size={48} />
      <Label body white inline="ml:16">
        Avatar with Text
      </Label>
    </Pressable>
  </ScrollView>
);
