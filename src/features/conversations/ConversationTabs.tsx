import { StyleSheet, type ViewStyle } from 'react-native';

import { Column, ImageIcon, Label, Row, Tab, Tabs } from '@/components';
import type { ColumnProps } from '@/components/layout/boxes';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { ChatTabStatus, SegmentedControlTabs } from '@contract/content';

export const CONVERSATION_TABS_HEIGHT = 48;

interface Props {
  selectedTab: SegmentedControlTabs;
  onTabSelected: (tab: SegmentedControlTabs) => void;
  status: ChatTabStatus;
  /** The chat has unread messages. */
  isUnread?: boolean;
}

const ORDER = [SegmentedControlTabs.Answer, SegmentedControlTabs.Chat] as const;

export function ConversationTabs(props: Props) {
  const { selectedTab, onTabSelected, status, isUnread } = props;
  const t = useTranslation();
  const isLocked = status !== ChatTabStatus.unlocked;
  const name = t('discuss.chat_tab');

  const renderChatTab = (isSelected: boolean, onSelected: () => void) => {
    const color = isSelected ? Colors.textColor : Colors.textColorLight;
    return (
      <Tab name={name} isSelected={isSelected} onPress={onSelected}>
        <Row>
          {isLocked ? <ImageIcon icon="unlockIcon" size={17} color={color} inline="mr:6" /> : null}
          <Label callout numberOfLines={1} color={color} weight={isSelected ? '600' : 'normal'}>
            {name}
          </Label>
          {isUnread && !isLocked ? (
            <Column
              role="img"
              accessibilityLabel={t('discuss.new_messages')}
              inline="pos:absolute t:2 r:-12 w:10 h:10 br:5 bg:@fandango"
            />
          ) : null}
        </Row>
      </Tab>
    );
  };

  return (
    <Tabs
      tabs={[{ name: t('discuss.answers_tab') }, { name, render: renderChatTab }]}
      selected={ORDER.indexOf(selectedTab)}
      onSelected={index => onTabSelected(ORDER[index]!)}
      inline="ph:40 bbw:1 bbc:@line bg:@backgroundColor"
      style={{ height: CONVERSATION_TABS_HEIGHT }}
    />
  );
}

interface TabPageProps extends ColumnProps {
  isShown: boolean;
}

/**
 * The content of one tab. While hidden it keeps its size, so that scroll position and input are preserved.
 */
export const TabPage = ({ isShown, style, ...column }: TabPageProps) => (
  <Column {...column} aria-hidden={!isShown} style={[style, !isShown && styles.hidden]} />
);

const styles = StyleSheet.create({
  // In browsers `visibility` also keeps the keyboard focus out.
  hidden: { opacity: 0, pointerEvents: 'none', visibility: 'hidden' } as ViewStyle,
});
