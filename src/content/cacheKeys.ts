/** Under these keys the request cache holds what couples do. */
export const cacheKeys = {
  today: 'key_today_tab_items',
  question: (id = 'today') => `keys_question_item_${id}`,
  quiz: (id = 'today') => `keys_quiz_item_${id}`,
  exercise: (id: string) => `key_exercises_get_exercise_${id}`,
  questionPack: (id: string) => `key_packs_id_${id}`,
  coupleGame: (id: string) => `_key_couple_game_${id}_`,
  exploreCategories: 'explore_tab_categories',
  exploreItems: (category: string, id: string, list: string) =>
    `explore_category_cat${category}_${id}_${list}`,
  search: (term: string) => `explore_search_${term}`,
  collection: (id: string) => `key_collection_items__${id}`,
  collectionPreview: (id: string) => `key_collection_preview__${id}`,
};
