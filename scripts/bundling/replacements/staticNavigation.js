// For navigators that are described by objects. Ours are components, but the library also prepares the others.
export const createScreenFactory = () => undefined;
