type Drawings = Readonly<Record<string, object | undefined>>;

let drawings: Drawings = {};

/** The drawing of an icon that isn't in `assets/firstIcons.json`. Undefined until `loadLateIcons` has loaded it. */
export const lateIcon = (name: string) => drawings[name];

export async function loadLateIcons(): Promise<void> {
  drawings = (await import('@assets/icons.json')).default;
}
