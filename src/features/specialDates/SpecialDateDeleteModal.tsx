import { Button, Card, Column, ImageIcon, Label } from '@/components';
import { useSpecialDates, type ShownDate } from '@/content/specialDates';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManager } from '@/navigation/modals';

/** Asks for confirmation before a date is deleted for both partners. */
export function SpecialDateDeleteModal({ specialDate }: { specialDate: ShownDate }) {
  const { hide } = useModalManager();
  const { removeSpecialDate } = useSpecialDates();
  const showErrorAlert = useShowErrorAlert();

  const remove = async () => {
    hide();
    const isRemoved = await removeSpecialDate(specialDate);
    if (!isRemoved) showErrorAlert({ source: 'special_dates' });
  };

  return (
    <Card inline="p:20">
      <Column inline="@center">
        <Column inline="w:80 h:80 br:40 bg:@primaryColorLight @center">
          <ImageIcon icon="deleteAnniversaryIcon" size={48} />
          <Column inline="pos:absolute b:0 r:0">
            <ImageIcon icon="warningIcon" size={24} />
          </Column>
        </Column>
      </Column>
      <Label
        title2Bold
        center
        tr="us.delete_special_date_modal_title"
        accessibilityRole="header"
        inline="mt:16"
      />
      <Label body center tr="us.delete_special_date_modal_description" inline="mt:10 mb:20" />
      <Button dark tr="us.delete_special_date_modal_cancel" onPress={hide} />
      <Button
        light
        tr="us.delete_special_date_modal_ok"
        inline="mt:10"
        onPress={() => void remove()}
      />
    </Card>
  );
}
