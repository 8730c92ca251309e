import { CrmApi } from '@/core/api';
import { useApi, useOptimisticUpdate } from '@/core/cache';
import { logError } from '@/core/logging';
import { dataOf } from '@/core/requests';
import { useTranslation } from '@/core/texts';
import { useAlert } from '@/navigation/alerts';

const SUBSCRIPTIONS = 'crm_user_subscriptions_key';
const CHANNELS = 'crm_subscription_mappings_key';

/** A type of mail that the user can subscribe to. */
export interface MessageTypeSubscription {
  id: string;
  name: string;
  isSubscribed: boolean;
}

const withId = (ids: string[], id: string, isIn: boolean) => {
  const others = ids.filter(other => other !== id);
  return isIn ? [...others, id] : others;
};

/**
 * The user's mail subscriptions. Changes are optimistic, and each is
 * reverted separately if its request fails.
 */
export function useNotificationPreferences() {
  const t = useTranslation();
  const alert = useAlert();
  const updateOptimistically = useOptimisticUpdate();
  const showLoadingError = () =>
    alert.error(
      t('misc.network_error_title'),
      t('settings.notification_preferences_could_not_load_preferences'),
    );
  const subscribed = useApi(SUBSCRIPTIONS, () => dataOf(CrmApi.userSubscriptions()), {
    swrOptions: { shouldRetryOnError: false, onError: showLoadingError },
  });
  const channels = useApi(
    CHANNELS,
    () =>
      dataOf(CrmApi.marketingChannelsMapping(), pairs => pairs.map(([id, name]) => ({ id, name }))),
    { swrOptions: { shouldRetryOnError: false } },
  );

  async function updateSubscription(id: string, subscribe: boolean) {
    const { result, isLatest } = await updateOptimistically({
      scope: `${SUBSCRIPTIONS} ${id}`,
      matches: key => key === SUBSCRIPTIONS,
      update: (ids: string[]) => withId(ids, id, subscribe),
      send: () =>
        subscribe ? CrmApi.subscribeToMessageType(id) : CrmApi.unsubscribeFromMessageType(id),
    });
    const { error } = result;
    if (!error || !isLatest) return;
    alert.error(t('misc.network_error_title'), t('misc.network_error_body'));
    logError(error, 'Error updating the user subscription');
  }

  const subscriptions = (channels.data ?? []).map((channel): MessageTypeSubscription => ({
    ...channel,
    isSubscribed: Boolean(subscribed.data?.includes(channel.id)),
  }));
  return {
    loading: subscribed.loading || channels.loading,
    hasFailedLoading: Boolean(subscribed.error),
    subscriptions,
    updateSubscription,
  };
}
