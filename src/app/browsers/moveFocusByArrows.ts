const STEPS: { [key: string]: number | undefined } = {
  ArrowRight: 1,
  ArrowDown: 1,
  ArrowLeft: -1,
  ArrowUp: -1,
};

/**
 * The arrow keys lead through tabs and options, as users of the keyboard expect. They only move the focus: a choice
 * often opens the next page at once, so it takes Enter or the space bar.
 */
export const moveFocusByArrows = () =>
  document.addEventListener('keydown', event => {
    // With one of these keys, the arrows belong to the browser, which goes back, for example.
    if (event.altKey || event.ctrlKey || event.metaKey) return;
    const step = STEPS[event.key];
    const item = (event.target as Element).closest<HTMLElement>('[role=radio], [role=tab]');
    const group = item?.closest('[role=radiogroup], [role=tablist]');
    if (!step || !item || !group) return;
    event.preventDefault();
    const items = [...group.querySelectorAll<HTMLElement>(`[role=${item.getAttribute('role')}]`)];
    items.at((items.indexOf(item) + step) % items.length)?.focus();
  });
