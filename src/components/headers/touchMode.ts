/** For a layer over the page: its own empty areas never take a touch, its controls only when `on`. */
export function touchMode(on: boolean) {
  'worklet';
  return { pointerEvents: on ? ('box-none' as const) : ('none' as const) };
}
