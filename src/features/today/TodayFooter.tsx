import { ActionCard, Footer, Gap, Logo } from '@/components';
import { sharingLink } from '@/core/sharing';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useShareText } from '@/features/shared';

function ShareWithFriendCard() {
  const t = useTranslation();
  const share = useShareText();
  const message = `${t('home.share-friend_body1')}\n${sharingLink('home_card')}`;
  return (
    <ActionCard
      style="secondary"
      IconComponent={<Logo size={20} color1={Colors.dark} color2={Colors.tertiaryDark} />}
      body="home.share-friend_title"
      cta="home.share-friend_cta"
      onAction={() =>
        share({ message }, { content_type: 'download_link', source: 'share_with_friend' })
      }
    />
  );
}

export const TodayFooter = () => (
  <>
    <Gap height={10} />
    <ShareWithFriendCard />
    <Footer />
  </>
);
