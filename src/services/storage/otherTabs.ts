/** Only browsers have tabs; see the version for them. */
export const onOtherTabsChange =
  (_storeId: string, _callback: (key: string) => void): (() => void) =>
  () =>
    undefined;
