import { Banner, Button, Label, Modal } from '@/components';

interface Props {
  show: boolean;
  topic?: string;
  dismiss?: () => void;
}

/** Results are there once the user has answered too. It closes by its button only. */
export const CompleteQuizBanner = ({ show, topic, dismiss }: Props) => (
  <Modal visible={show}>
    <Banner icon="statsIcon">
      <Label title1 center tr="us.complete_quiz_title" inline="mt:16" />
      <Label
        body
        center
        colorLight
        tr="us.complete_quiz_body"
        trOptions={{ topic }}
        inline="mt:10 mb:20"
      />
      {dismiss ? (
        <Button dark tr="us.complete_quiz_cta" onPress={dismiss} inline="as:stretch" />
      ) : null}
    </Banner>
  </Modal>
);
