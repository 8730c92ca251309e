import type { ContentTopic } from '../../contract/contentShared';
import type { RelationshipArea, SupportedLanguages } from '../../contract/profileEnums';
import areas from './areas/areas.json';
import de from './areas/de-DE.json';
import en from './areas/en-US.json';
import fr from './areas/fr-FR.json';
import type { ByLanguage } from './library';

type AreaTexts = Record<RelationshipArea, { name: string; description: string }>;

const TEXTS: ByLanguage<AreaTexts> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

export interface Area extends ContentTopic {
  id: RelationshipArea;
  description: string;
  color: string;
  /** Shown for the area as a whole. */
  picture: string;
  /** Without a background, for links to the area. */
  cutOut: string;
}

export const areaIn = (language: SupportedLanguages, id: RelationshipArea): Area => ({
  id,
  ...TEXTS[language][id],
  invariantName: en[id].name,
  color: areas.find(area => area.id === id)?.color ?? '',
  picture: `areas/${id}`,
  cutOut: `explore/${id}`,
});

export const areasIn = (language: SupportedLanguages): Area[] =>
  areas.map(({ id }) => areaIn(language, id as RelationshipArea));

export const topicOf = ({ id, name, invariantName }: Area): ContentTopic => ({
  id,
  name,
  invariantName,
});
