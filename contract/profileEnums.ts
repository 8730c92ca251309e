/** The languages of the app, in the order in which the device's languages are matched and listed. */
export const SupportedLanguages = {
  English: 'en-US',
  French: 'fr-FR',
  German: 'de-DE',
} as const;
export type SupportedLanguages = (typeof SupportedLanguages)[keyof typeof SupportedLanguages];

export const RelationshipArea = {
  Communication: 'communication',
  Conflict: 'conflict',
  SexAndIntimacy: 'sex-intimacy',
  EmotionalConnection: 'emotional-connection',
  HomeWork: 'home-and-work',
  FamilyAndFriends: 'family-friends',
  MoneyFinances: 'money-and-finances',
  MeaningGrowth: 'meaning-and-growth',
  FunExcitement: 'fun-and-excitement',
} as const;
export type RelationshipArea = (typeof RelationshipArea)[keyof typeof RelationshipArea];

/** The kinds of link on an author's page. */
export const LinkType = {
  Website: 'Website',
  Twitter: 'Twitter',
  Publication: 'Publication',
  Book: 'Book',
  Facebook: 'Facebook',
  Instagram: 'Instagram',
} as const;
export type LinkType = (typeof LinkType)[keyof typeof LinkType];

export const MarriedStatus = {
  InARelationship: 'In a Relationship',
  Married: 'Married',
  Engaged: 'Engaged',
  Partnership: 'Civil Partnership',
} as const;
export type MarriedStatus = (typeof MarriedStatus)[keyof typeof MarriedStatus];

export const ChildrenStatus = {
  Yes: 'yes',
  No: 'no',
} as const;
export type ChildrenStatus = (typeof ChildrenStatus)[keyof typeof ChildrenStatus];

export const Gender = {
  Female: 'Female',
  Male: 'Male',
  NonBinary: 'Gender queer/Non-binary',
  Other: 'Other',
} as const;
export type Gender = (typeof Gender)[keyof typeof Gender];

export const SexualOrientation = {
  Heterosexual: 'Heterosexual',
  Lesbian: 'Lesbian',
  Gay: 'Gay',
  Bisexual: 'Bisexual',
  Queer: 'Queer',
  Other: 'Other',
} as const;
export type SexualOrientation = (typeof SexualOrientation)[keyof typeof SexualOrientation];
