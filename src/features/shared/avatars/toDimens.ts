/** How a photo sits in its ring. */
export function toDimens(size: number) {
  const border = size < 32 ? 1 : 2;
  const gap = size > 32 ? 2 : 1;
  return { border, photo: size - 2 * (border + gap) };
}
