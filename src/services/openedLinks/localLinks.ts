import { controls, inlet } from '../recording';

const links = inlet<string>();

export const linkControls = controls('openedLinks', {
  /** Opens the app by a link. */
  open: links.send,
});

export const onDeviceLink = (report: (link: string) => void) => void links.listen(report);
