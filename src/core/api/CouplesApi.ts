import type { UpdateAboutYourRelationshipRequest } from '@contract/profileRequests';
import { put } from '@/core/requests';

export const CouplesApi = {
  updateAboutYourRelationship: (answers: UpdateAboutYourRelationshipRequest) =>
    put('/couples/aboutYourRelationship', answers),
};
