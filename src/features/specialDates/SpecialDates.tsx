import { useSpecialDates, type ShownDate } from '@/content/specialDates';
import { useModalManager } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';

import { SpecialDateCard } from './SpecialDateCard';
import { SpecialDateDeleteModal } from './SpecialDateDeleteModal';

/** The next dates of the couple; without a limit all of them. */
export function SpecialDates({ limit }: { limit?: number }) {
  const { specialDates, getSpecialDateSetBy } = useSpecialDates();
  const { goToSetAnniversary, goToAddOtherSpecialDate, goToAddOtherBirthday } =
    useScreenNavigation();
  const { show } = useModalManager();

  const edit = ({ type, id }: ShownDate) => {
    if (type === 'togetherSince') goToSetAnniversary('us');
    else if (type === 'birthday') goToAddOtherBirthday('us', id);
    else goToAddOtherSpecialDate('us', id);
  };
  return specialDates
    .slice(0, limit || undefined)
    .map(date => (
      <SpecialDateCard
        key={date.id}
        specialDate={date}
        setBy={getSpecialDateSetBy(date)}
        onEdit={edit}
        onDelete={specialDate => show(<SpecialDateDeleteModal specialDate={specialDate} />)}
      />
    ));
}
