import { useImperativeHandle, useRef, type Ref, type RefObject } from 'react';

import { KeyboardAvoidingView } from '@/components';
import { sleep } from '@/lib/utils';
import { useScreenNavigation } from '@/navigation/routes';

import { BookmarkStatusToast, type ToastHandle, type ToastPlace } from './BookmarkStatusToast';

interface Props extends ToastPlace {
  ref?: Ref<ToastHandle>;
  /** Called when the link is pressed. */
  onPress?: () => void;
}

export const UnbookmarkToast = (props: Props) => (
  <BookmarkStatusToast
    {...props}
    icon="unbookmarkedIcon"
    tr="saved-conversations.remove_status"
    cta="saved-conversations.remove_status_cta"
  />
);

export const BookmarkAddedToast = (props: Omit<Props, 'noSafeMargin'>) => (
  <BookmarkStatusToast
    {...props}
    icon="doneIcon"
    tr="saved-conversations.added_status"
    cta="saved-conversations.added_status_cta"
  />
);

const SLIDE = 300;

interface SuccessProps extends Pick<ToastPlace, 'withBottomMargin'> {
  ref?: Ref<Pick<ToastHandle, 'show'>>;
  /** The state after the change. */
  isBookmarked?: boolean;
}

/** Confirms on an item's own screen that its bookmark was added or removed. */
export function BookmarkSuccessToast({ ref, isBookmarked, withBottomMargin }: SuccessProps) {
  const { goToBookmarks } = useScreenNavigation();
  const added = useRef<ToastHandle>(null);
  const removed = useRef<ToastHandle>(null);
  const latest = useRef<RefObject<ToastHandle | null>>(added);

  const show = async () => {
    const [toast, other] = isBookmarked ? [added, removed] : [removed, added];
    latest.current = toast;
    if (other.current?.getIsVisible()) {
      other.current.hide();
      await sleep(SLIDE);
    }
    // Meanwhile the user may have changed the bookmark back.
    if (latest.current === toast) toast.current?.show();
  };
  useImperativeHandle(ref, () => ({ show: () => void show() }));

  return (
    <KeyboardAvoidingView inline="@bottom" pointerEvents="box-none">
      <BookmarkAddedToast ref={added} onPress={goToBookmarks} withBottomMargin={withBottomMargin} />
      <UnbookmarkToast ref={removed} withBottomMargin={withBottomMargin} />
    </KeyboardAvoidingView>
  );
}

/** Lets the screen's `BookmarkSuccessToast` confirm what the bookmark button has done. */
export function useBookmarkToast(bookmark?: () => Promise<{ success: boolean }>) {
  const toast = useRef<Pick<ToastHandle, 'show'>>(null);
  const toggleBookmark = async () => {
    if ((await bookmark?.())?.success) toast.current?.show();
  };
  return { toast, toggleBookmark };
}
