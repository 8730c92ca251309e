import type { CollectionItem } from '../../../contract/contentCollections';
import { ExploreCategory } from '../../../contract/contentEnums';
import type {
  ExploreCategoriesAnswer,
  ExploreItemsAnswer,
  SearchAnswer,
} from '../../../contract/explore';
import { areasIn, topicOf } from '../../content/areas';
import { AUTHOR_ID } from '../../content/exercises';
import { library } from '../../content/library';
import type { Call } from '../../http/Call';
import { pageOf } from '../../http/pageOf';
import { Refusal } from '../../http/Refusal';
import { route } from '../../http/route';
import { contentImage } from '../../pictures/contentImage';
import { authorRecord } from '../conversations/exerciseRecord';
import { allItems, isContentKind, itemsOfKind, toLists } from './collectionItems';

const KIND_COLOR = '#857FF0';

function pageOfLists(call: Call, items: CollectionItem[]) {
  const lists = toLists(items);
  return {
    allItems: pageOf(call, lists.allItems),
    answeredItems: pageOf(call, lists.answeredItems),
    unansweredItems: pageOf(call, lists.unansweredItems),
  };
}

const topicNames = ({ item }: CollectionItem) =>
  'topics' in item ? item.topics.map(({ id }) => id) : [];

const titleOf = ({ item }: CollectionItem) => ('question' in item ? item.question : item.title);

const itemsPath = (category: ExploreCategory) => `/explore/items/${category}/{id}` as const;

export const exploreRoutes = [
  route('GET', '/explore/categories/', (call): ExploreCategoriesAnswer => {
    const { contentTypes, searchSuggestions } = library[call.language];
    const author = authorRecord(call, AUTHOR_ID);
    return {
      exploreCategories: {
        relationshipAreas: {
          relationshipAreas: areasIn(call.language).map(area => ({
            ...area,
            title: area.name,
            invariantTitle: area.invariantName,
            image: contentImage(call, area.picture),
            color: { hex: area.color },
          })),
        },
        contentTypes: {
          contentTypes: Object.entries(contentTypes).map(([id, texts]) => ({
            id,
            ...texts,
            invariantTitle: id,
            color: { hex: KIND_COLOR },
          })),
        },
        authors: { authors: author ? [author] : [] },
        searchSuggestions: searchSuggestions.map(term => ({ term })),
      },
    };
  }),

  route('GET', itemsPath(ExploreCategory.RelationshipArea), (call): ExploreItemsAnswer => {
    const area = areasIn(call.language).find(({ id }) => id === call.parameters.id);
    if (!area) throw new Refusal(404, 'There is no such area');
    const items = allItems(call).filter(item => topicNames(item).includes(topicOf(area).id));
    return {
      exploreItemsResult: {
        ...pageOfLists(call, items),
        title: area.name,
        subtitle: area.description,
        image: contentImage(call, area.picture),
        color: { hex: area.color },
      },
    };
  }),

  route('GET', itemsPath(ExploreCategory.ContentType), (call): ExploreItemsAnswer => {
    const { id } = call.parameters;
    if (!isContentKind(id)) throw new Refusal(404, 'There is no such kind of content');
    const { title, description } = library[call.language].contentTypes[id];
    const items = itemsOfKind(call, id);
    return { exploreItemsResult: { ...pageOfLists(call, items), title, subtitle: description } };
  }),

  route('GET', itemsPath(ExploreCategory.Author), (call): ExploreItemsAnswer => {
    const author = authorRecord(call, call.parameters.id);
    if (!author) throw new Refusal(404, 'There is no such author');
    const { name, headline, image, portraitImage } = author;
    const items = pageOfLists(call, itemsOfKind(call, 'exercises'));
    return {
      exploreItemsResult: { ...items, title: name, subtitle: headline, image, portraitImage },
    };
  }),

  route('GET', '/explore/search/{term}', (call): SearchAnswer => {
    const term = call.parameters.term.toLowerCase();
    const found = allItems(call).filter(item => titleOf(item).toLowerCase().includes(term));
    return { searchItemsResult: toLists(found) };
  }),
];
