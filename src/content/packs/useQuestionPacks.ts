import { QuestionPacksApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { dataOf } from '@/core/requests';

const fetchPacks = () => dataOf(QuestionPacksApi.all(), ({ packs }) => packs);

export const useQuestionPacks = () => useApi('key_packs_all', fetchPacks);
