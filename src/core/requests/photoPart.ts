/** The platform reads the file itself when the form is sent. */
export async function photoPart(uri: string, name: string, type: string): Promise<Blob> {
  const file = { uri: uri.includes('file://') ? uri : `file://${uri}`, name, type };
  // The form of React Native takes such a record where the types of the browser ask for a blob.
  return file as unknown as Blob;
}
