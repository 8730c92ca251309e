import { ExploreCategory, ItemType } from '../../../contract/contentEnums';
import type {
  CollectionItem,
  ExploreCategoriesReply,
  ExploreItemsReply,
  SearchReply,
} from '../../../contract/explore';
import { areasIn } from '../../content/areas';
import { expertIds } from '../../content/experts';
import { library } from '../../content/library';
import { type Call, pageOf } from '../../http/Call';
import { Refusal } from '../../http/checks';
import { route } from '../../http/route';
import { contentImage } from '../../pictures/servePicture';
import { authorRecord } from '../conversations/exercises';
import { allItems, isContentKind, itemsOfKind, toLists, topicsOf } from './collectionItems';

/** Colours of the shapes behind the kinds' pictures. */
const KIND_COLORS: Record<string, string> = {
  questions: '#857FF0',
  quizzes: '#CCF0DA',
  games: '#7BB7BD',
  packs: '#EF7E7F',
  exercises: '#857FF0',
};

const headOf = (call: Call, picture: string, color = '') => ({
  image: contentImage(call, picture),
  color: { hex: color },
});

function pageOfLists(call: Call, items: CollectionItem[]) {
  const lists = toLists(items);
  return {
    allItems: pageOf(call, lists.allItems),
    answeredItems: pageOf(call, lists.answeredItems),
    unansweredItems: pageOf(call, lists.unansweredItems),
  };
}

/** What a search looks through: the titles, what stands below them, and the topics. */
function searchText(entry: CollectionItem) {
  const { item } = entry;
  const title = 'question' in item ? item.question : item.title;
  const heading = 'heading' in item ? item.heading : '';
  const description = 'description' in item ? item.description : '';
  const topics = topicsOf(entry).map(({ name }) => name);
  return [title, heading, description, ...topics].join('\n').toLowerCase();
}

/** The exercises of an expert, and the packs that the expert guides through. */
const isBy = ({ type, item }: CollectionItem, expert: string) =>
  (type === ItemType.tip && item.author.id === expert) ||
  (type === ItemType.questionPack && item.guide?.author.id === expert);

const itemsPath = (category: ExploreCategory) => `/explore/items/${category}/{id}` as const;

export const exploreRoutes = [
  route('GET', '/explore/categories/', (call): ExploreCategoriesReply => {
    const { contentTypes, searchSuggestions } = library[call.language];
    return {
      exploreCategories: {
        relationshipAreas: {
          relationshipAreas: areasIn(call.language).map(area => ({
            ...area,
            title: area.name,
            invariantTitle: area.invariantName,
            ...headOf(call, area.cutOut, area.color),
          })),
        },
        contentTypes: {
          contentTypes: Object.entries(contentTypes).map(([id, texts]) => ({
            id,
            ...texts,
            invariantTitle: id,
            ...headOf(call, `kinds/${id}`, KIND_COLORS[id]),
          })),
        },
        authors: { authors: expertIds.flatMap(id => authorRecord(call, id) ?? []) },
        searchSuggestions: searchSuggestions.map(term => ({ term })),
      },
    };
  }),

  route('GET', itemsPath(ExploreCategory.RelationshipArea), (call): ExploreItemsReply => {
    const area = areasIn(call.language).find(({ id }) => id === call.parameters.id);
    if (!area) throw new Refusal(404, 'There is no such area');
    const items = allItems(call).filter(item =>
      topicsOf(item).some(({ invariantName }) => invariantName === area.invariantName),
    );
    return {
      exploreItemsResult: {
        ...pageOfLists(call, items),
        title: area.name,
        subtitle: area.description,
        ...headOf(call, area.cutOut, area.color),
      },
    };
  }),

  route('GET', itemsPath(ExploreCategory.ContentType), (call): ExploreItemsReply => {
    const { id } = call.parameters;
    if (!isContentKind(id)) throw new Refusal(404, 'There is no such kind of content');
    const { title, description } = library[call.language].contentTypes[id];
    const items = itemsOfKind(call, id);
    const head = headOf(call, `kinds/${id}`, KIND_COLORS[id]);
    return {
      exploreItemsResult: { ...pageOfLists(call, items), ...head, title, subtitle: description },
    };
  }),

  route('GET', itemsPath(ExploreCategory.Author), (call): ExploreItemsReply => {
    const author = authorRecord(call, call.parameters.id);
    if (!author) throw new Refusal(404, 'There is no such author');
    const { name, headline, image, portraitImage, color } = author;
    const items = pageOfLists(
      call,
      allItems(call).filter(item => isBy(item, author.id)),
    );
    return {
      exploreItemsResult: {
        ...items,
        title: name,
        subtitle: headline,
        image,
        portraitImage,
        color,
      },
    };
  }),

  route('GET', '/explore/search/{term}', (call): SearchReply => {
    const term = call.parameters.term.trim().toLowerCase();
    const found = allItems(call).filter(item => searchText(item).includes(term));
    return { searchItemsResult: toLists(found) };
  }),
];
