import { Modal } from '@/components';

import { Video, type VideoProps } from './Video';

interface Props extends VideoProps {
  isOpen: boolean;
  /** Called on the phone's back button and on Escape. */
  onDismiss: () => void;
}

/** A video over the whole screen. */
export const VideoDialog = ({ isOpen, onDismiss, ...video }: Props) => (
  <Modal
    visible={isOpen}
    animationIn="fadeIn"
    animationOut="fadeOut"
    animationInTiming={200}
    animationOutTiming={200}
    backdropOpacity={0}
    onBackButtonPress={onDismiss}
    accessibilityLabel={video.guide.author.name}
    inline="m:0"
  >
    <Video {...video} />
  </Modal>
);
