import { Button, Card, Filler, Label } from '@/components';
import { useModalManager } from '@/navigation/modals';

export function InvalidCodeModal() {
  const { hide } = useModalManager();
  return (
    <Card inline="p:20">
      <Label
        title2Bold
        center
        tr="partner-pairing.invalid-code_popup_title"
        accessibilityRole="header"
      />
      <Label body center tr="partner-pairing.invalid-code_popup_body" inline="mt:10" />
      <Filler height={20} />
      <Button dark tr="partner-pairing.invalid-code_popup_cta" onPress={hide} />
    </Card>
  );
}
