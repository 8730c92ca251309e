/** The form in which users suggest a topic for conversations, by their language. */
export const suggestTopicLinks = {
  'en-US': 'https://twained.example/suggest-a-topic',
  'de-DE': 'https://twained.example/de/thema-vorschlagen',
  'fr-FR': 'https://twained.example/fr/proposer-un-theme',
} as const;
