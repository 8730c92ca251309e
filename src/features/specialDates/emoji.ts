import type { ShownDateType } from '@/content/specialDates';

const EMOJI: Record<string, string> = {
  togetherSince: '🌹',
  birthday: '🎂',
  otherSpecialDate: '🥳',
} satisfies Record<ShownDateType, string>;

/** Empty for a kind that this version doesn't know. */
export const mapSpecialDateEmoji = (type: string): string => EMOJI[type] ?? '';
