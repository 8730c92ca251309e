/** In a browser a picked photo has a blob or data URL. The form needs its content. */
export async function photoPart(uri: string, name: string, type: string): Promise<Blob> {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type });
}
