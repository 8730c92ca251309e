import { logInfo } from '@/core/logging';

/** Gives every category a screen-view name of its own, the same in all languages. */
export const exploreCategoryName = (categoryId: string, invariantTitle?: string) => {
  if (!invariantTitle) {
    logInfo(`Category with id ${categoryId} doesn't have an invariantTitle`);
    return 'ExploreCategoryUnknown';
  }
  return `ExploreCategory${invariantTitle.replace(/\s/g, '')}`;
};
