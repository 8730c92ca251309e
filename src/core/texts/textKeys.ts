import type enUS from './en-US.json';

type KeyPaths<Group> = {
  [Key in keyof Group & string]: Group[Key] extends string ? Key : `${Key}.${KeyPaths<Group[Key]>}`;
}[keyof Group & string];

/** Every text of the app, as its group, a dot and its key. */
export type TextKey = KeyPaths<typeof enUS>;
