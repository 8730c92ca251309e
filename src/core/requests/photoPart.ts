/** The platform reads the file itself when the form is sent. */
export async function photoPart(uri: string, name: string, type: string): Promise<Blob> {
  const file = { uri: uri.includes('file://') ? uri : `file://${uri}`, name, type };
  // React Native's forms take such a record where the browser's types expect a blob.
  return file as unknown as Blob;
}
