import { useState } from 'react';

import { Column, ImageIcon, Label, Pressable, RadioButton } from '@/components';
import { useSpecialDates, type ShownDateType } from '@/content/specialDates';
import { useTranslation } from '@/core/texts';
import { FormPage } from '@/features/shared';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { mapSpecialDateEmoji } from './SpecialDates';

const OPTIONS = [
  {
    type: 'togetherSince',
    titleTr: 'us.add_special_date_type_our_anniversary_title',
    subtitleTr: 'us.add_special_date_type_our_anniversary_subtitle',
  },
  {
    type: 'birthday',
    titleTr: 'us.add_special_date_type_birthdays_title',
    subtitleTr: 'us.add_special_date_type_birthdays_subtitle',
  },
  {
    type: 'otherSpecialDate',
    titleTr: 'us.add_special_date_type_other_special_dates_title',
    subtitleTr: 'us.add_special_date_type_other_special_dates_subtitle',
  },
] as const;
type Option = (typeof OPTIONS)[number];

type RowProps = Option & {
  isDone: boolean;
  isEnabled: boolean;
  isSelected: boolean;
  onPress: () => void;
};

function OptionRow({ type, titleTr, subtitleTr, onPress, ...state }: RowProps) {
  const t = useTranslation();
  const { isDone, isEnabled, isSelected } = state;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={`${t(titleTr)}. ${t(subtitleTr)}`}
      aria-checked={isSelected}
      disabled={!isEnabled}
      onPress={onPress}
      inline={`fd:row ai:center p:16 mb:12 br:4 bw:1 ${
        isSelected ? 'bc:@primaryColor bg:@primaryColorLight' : 'bc:@borderColor'
      }`}
      style={{ opacity: isEnabled ? 1 : 0.5 }}
    >
      <Column inline="w:20 ai:center">
        {isDone ? (
          <ImageIcon icon="answersIcon" size={20} color="tertiaryColor" />
        ) : (
          <RadioButton isChecked={isSelected} />
        )}
      </Column>
      <Column inline="f:1 ml:16">
        <Label bodyBold>{`${mapSpecialDateEmoji(type)} ${t(titleTr)}`}</Label>
        <Label callout weight="normal" colorLight tr={subtitleTr} inline="mt:4" />
      </Column>
    </Pressable>
  );
}

/** The first step of adding a date: lets the user choose its type. */
export function AddSpecialDate() {
  const t = useTranslation();
  const { source = 'us' } = useParams<'AddSpecialDate'>();
  const { hasSinceWeAreTogetherSet: hasAnniversary } = useSpecialDates();
  const navigation = useScreenNavigation();
  const [selected, setSelected] = useState<ShownDateType>();
  const [anniversary, ...others] = OPTIONS;

  const goOn = () => {
    if (selected === 'togetherSince') navigation.goToSetAnniversary(source);
    if (selected === 'birthday') navigation.goToAddOtherBirthday(source);
    if (selected === 'otherSpecialDate') navigation.goToAddOtherSpecialDate(source);
  };

  return (
    <FormPage
      titleTr="us.add_special_date_title"
      subtitleTr={hasAnniversary ? 'us.add_special_date_subtitle' : 'us.add_anniversary_subtitle'}
      buttonTr="misc.form_next_cta"
      close={navigation.dismissStack}
      isComplete={selected !== undefined}
      onSave={goOn}
    >
      <Column role="radiogroup" aria-label={t('us.add_special_date_title')}>
        {(hasAnniversary ? [...others, anniversary] : OPTIONS).map(option => (
          <OptionRow
            key={option.type}
            {...option}
            isDone={hasAnniversary && option === anniversary}
            isEnabled={hasAnniversary !== (option === anniversary)}
            isSelected={selected === option.type}
            onPress={() => setSelected(now => (now === option.type ? undefined : option.type))}
          />
        ))}
      </Column>
    </FormPage>
  );
}
