import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Column, ImageIcon, Label, Pressable, Row } from '@/components';
import { inertUnless } from '@/components/pagers/SwiperPage';
import { ModalLayer } from '@/components/sheets/ModalLayer';
import { Colors, useSafeDimensions, useViewport } from '@/core/theme';

import { ChatBubble } from '../messages/ChatBubble';
import { ChatListContext, useChatList, type Lift } from '../messages/ChatListContext';
import { Emoji, supportedReactions } from '../messages/reactions';
import { ACTIONS, actionsOf, canReactTo, placeLifted, type MessageAction } from './liftedRules';

const MOTION_MS = 180;
const GAP = 8;
const ROW = 48;
const TIP = 10;

interface Props extends Lift {
  onAction: (action: MessageAction) => void;
  onReact: (type: string) => void;
  onClosed: () => void;
}

/** A message above the dimmed chat, with possible reactions above it and actions below. */
export function LiftedMessage({
  message,
  isMine,
  isFirst,
  place: inWindow,
  setAway,
  ...on
}: Props) {
  const list = useChatList();
  const { x, y, width, height } = useViewport();
  // Calculated once, as the app moves when its window gets another size.
  const [place] = useState({ ...inWindow, x: inWindow.x - x, y: inWindow.y - y });
  const safe = useSafeDimensions(0);
  const [isOpen, setOpen] = useState(true);
  const close = () => setOpen(false);
  // The message is back in its place while its copy fades out.
  useEffect(() => {
    setAway(isOpen);
    return () => setAway(false);
  }, [isOpen, setAway]);

  const actions = actionsOf(message, isMine);
  const canReact = canReactTo(message, isMine);
  const rest = placeLifted(place, {
    top: safe.top + GAP,
    bottom: height - safe.bottom - GAP,
    above: canReact ? ROW + GAP : 0,
    below: actions.length * ROW + GAP,
  });

  const lift = useSharedValue(0);
  useEffect(() => {
    lift.set(withTiming(isOpen ? 1 : 0, { duration: MOTION_MS }));
  }, [isOpen, lift]);
  const moving = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - lift.get()) * (place.y - rest.top) }],
  }));
  const side = isMine ? { right: width - place.x - place.width } : { left: place.x };

  return (
    <ModalLayer
      visible={isOpen}
      animationIn="fadeIn"
      animationOut="fadeOut"
      animationInTiming={MOTION_MS}
      animationOutTiming={MOTION_MS}
      backdropOpacity={0.4}
      onBackdropPress={close}
      onBackButtonPress={close}
      onHidden={on.onClosed}
      accessibilityLabel={list.t('accessibility.more')}
      style={{ margin: 0 }}
    >
      {canReact ? (
        <Column style={{ position: 'absolute', top: rest.top - ROW - GAP, ...side }}>
          <ReactionList
            chosen={message.own_reactions?.[0]?.type}
            onChoose={type => {
              on.onReact(type);
              close();
            }}
          />
        </Column>
      ) : null}
      <Animated.View
        pointerEvents="none"
        {...inertUnless(false)}
        style={[
          {
            position: 'absolute',
            top: rest.top,
            left: place.x - TIP,
            width: place.width + 2 * TIP,
          },
          { maxHeight: rest.height, overflow: rest.height < place.height ? 'hidden' : 'visible' },
          moving,
        ]}
      >
        <ChatListContext.Provider value={{ t: list.t, formatTime: list.formatTime }}>
          <ChatBubble {...{ message, isMine, isFirst }} />
        </ChatListContext.Provider>
      </Animated.View>
      <View style={{ position: 'absolute', top: rest.top + rest.height + GAP, ...side }}>
        <Column inline="br:14 ov:hidden bg:@backgroundColor mnw:220">
          {actions.map(action => {
            const { tr, icon } = ACTIONS[action];
            const color = action === 'delete' ? Colors.highlight : Colors.dark;
            return (
              <Pressable
                key={action}
                onPress={() => {
                  on.onAction(action);
                  close();
                }}
                inline="fd:row ai:center ph:16"
                style={{ height: ROW }}
              >
                <ImageIcon icon={icon} size={20} color={color} inline="mr:12" />
                <Label callout tr={tr} color={color} />
              </Pressable>
            );
          })}
        </Column>
      </View>
    </ModalLayer>
  );
}

interface ReactionListProps {
  /** The user's current reaction. */
  chosen: string | undefined;
  onChoose: (type: string) => void;
}

const ReactionList = ({ chosen, onChoose }: ReactionListProps) => (
  <Row inline="h:48 ph:6 br:24 bg:@backgroundColor @mediumShadow">
    {supportedReactions.map(({ type, emoji }) => (
      <Pressable
        key={type}
        accessibilityLabel={emoji}
        aria-selected={type === chosen}
        onPress={() => onChoose(type)}
        inline="w:40 h:40 br:20 @center"
        style={type === chosen && { backgroundColor: Colors.primaryColorLight }}
      >
        <Emoji size={24}>{emoji}</Emoji>
      </Pressable>
    ))}
  </Row>
);
