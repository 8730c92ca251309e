import { ProfileApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { useProfile } from '@/core/profile';
import { dataOf } from '@/core/requests';

/** What the user can be interested in, by groups, and what they have chosen. */
export function useInterests() {
  const { updateProfile } = useProfile();
  const { data, error, loading, refresh } = useApi('/profile/interests', () =>
    dataOf(ProfileApi.getInterests()),
  );
  return {
    data,
    error,
    loading,
    refresh,
    /** Resolves to whether the service has taken them. */
    async setInterests(interests: string[]) {
      const { error: refusal } = await ProfileApi.setInterests(interests);
      if (refusal) return false;
      void updateProfile({ interests });
      await refresh();
      return true;
    },
  };
}
