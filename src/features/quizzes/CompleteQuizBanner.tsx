import { Banner, Button, Label, Modal } from '@/components';

interface Props {
  show: boolean;
  topic?: string;
  dismiss?: () => void;
}

/** Says that the results can be seen only after the user has answered too. Only its button closes it. */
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
