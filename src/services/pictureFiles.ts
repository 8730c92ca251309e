/** Browsers keep pictures themselves, and pages can't delete them. */
export const deletePictureFiles = async () => undefined;
