import { useMemo } from 'react';

import { useTranslation, type TextKey, type Translate } from '@/core/texts';
import { ChildrenStatus, Gender, MarriedStatus } from '@contract/profile';

export function useGenderOptions() {
  const t = useTranslation();
  return useMemo(
    () => [
      { text: t('settings.about_you_gender_answer1'), gender: Gender.Female },
      { text: t('settings.about_you_gender_answer2'), gender: Gender.Male },
      { text: t('settings.about_you_gender_answer3'), gender: Gender.NonBinary },
      { text: t('settings.about_you_gender_answer4'), gender: Gender.Other },
    ],
    [t],
  );
}

interface Option<Value> {
  tr: TextKey;
  value: Value;
}

export const livingOptions: Option<boolean>[] = [
  { tr: 'settings.about_your_relationship_living-arrangement_answer1', value: true },
  { tr: 'settings.about_your_relationship_living-arrangement_answer2', value: false },
];

export const marriedOptions: Option<MarriedStatus>[] = [
  { tr: 'settings.about_your_relationship_married_answer1', value: MarriedStatus.InARelationship },
  { tr: 'settings.about_your_relationship_married_answer2', value: MarriedStatus.Engaged },
  { tr: 'settings.about_your_relationship_married_answer3', value: MarriedStatus.Married },
  { tr: 'settings.about_your_relationship_married_answer4', value: MarriedStatus.Partnership },
];

export const childrenOptions: Option<ChildrenStatus>[] = [
  { tr: 'settings.about_your_relationship_children_answer1', value: ChildrenStatus.Yes },
  { tr: 'settings.about_your_relationship_children_answer2', value: ChildrenStatus.No },
];

const withTexts = <Value>(options: Option<Value>[], t: Translate) =>
  options.map(option => ({ ...option, text: t(option.tr) }));

/** The options with their translated texts. */
export function useTranslatedOptions() {
  const t = useTranslation();
  return useMemo(
    () => ({
      livingOptions: withTexts(livingOptions, t),
      marriedOptions: withTexts(marriedOptions, t),
      childrenOptions: withTexts(childrenOptions, t),
    }),
    [t],
  );
}
