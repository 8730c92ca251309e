import { put } from '@/core/requests';
import type { UpdateAboutYourRelationshipRequest } from '@contract/profileRequests';

export const CouplesApi = {
  updateAboutYourRelationship: (answers: UpdateAboutYourRelationshipRequest) =>
    put('/couples/aboutYourRelationship', answers),
};
