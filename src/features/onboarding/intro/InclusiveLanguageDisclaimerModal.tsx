import { Button, Card, Illustrations, Image, Label } from '@/components';
import { useSettings } from '@/core/settings';
import { useModalManager } from '@/navigation/modals';

export function InclusiveLanguageDisclaimerModal() {
  const { hide } = useModalManager();
  const { saveSettings } = useSettings();

  const confirm = () => {
    hide();
    void saveSettings({ hasSeenInclusivityDisclaimerModal: true });
  };

  return (
    <Card inline="p:20">
      <Image
        source={Illustrations.gender()}
        placeholder={false}
        inline="w:75 h:75 as:center mb:20"
      />
      <Label
        title2Bold
        center
        tr="misc.inclusivity_disclaimer_modal_title"
        accessibilityRole="header"
      />
      <Label
        body
        center
        colorLight
        tr="misc.inclusivity_disclaimer_modal_description"
        inline="mt:10 mb:20"
      />
      <Button dark tr="misc.inclusivity_disclaimer_modal_cta" onPress={confirm} />
    </Card>
  );
}
