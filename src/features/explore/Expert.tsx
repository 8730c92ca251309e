import {
  Column,
  Container,
  Footer,
  HeaderButton,
  IconButton,
  Label,
  openLink,
  QueryView,
  ScrollView,
  Toolbar,
  type IconName,
} from '@/components';
import { useExpert } from '@/content/explore';
import { withAlpha } from '@/core/theme';
import { AuthorImage } from '@/features/shared';
import { useParams, useScreenNavigation } from '@/navigation/routes';
import type { AuthorRecord } from '@contract/content';
import { LinkType } from '@contract/profileEnums';

const ICONS: { [Type in LinkType]?: IconName } = {
  [LinkType.Book]: 'bookIcon',
  [LinkType.Twitter]: 'twitterIcon',
  [LinkType.Facebook]: 'facebookIcon',
  [LinkType.Instagram]: 'instagramIcon',
};

const PORTRAIT = 190;

function ExpertHeader({ portraitImage, color }: AuthorRecord) {
  const { goBack } = useScreenNavigation();
  return (
    <Column
      inline="@abs jc:flex-end"
      style={{ backgroundColor: color && withAlpha(color.hex, 0.25) }}
    >
      <Column inline="ai:center" style={{ height: PORTRAIT }}>
        <AuthorImage image={portraitImage} color={color?.hex} size={PORTRAIT} />
      </Column>
      <HeaderButton atop right icon="closeIcon" onPress={goBack} />
    </Column>
  );
}

const ExpertLinks = ({ links }: { links: NonNullable<AuthorRecord['links']> }) => (
  <>
    <Label title2 accessibilityRole="header" tr="misc.author_links" inline="mt:40 mb:16" />
    <Column inline="mh:-20">
      {links.map(({ type, url, text }, index) => (
        <IconButton
          key={`link_${type}_${index}`}
          icon={ICONS[type] ?? 'linkIcon'}
          atBottom={index === links.length - 1}
          onPress={() => openLink(url)}
        >
          {text}
        </IconButton>
      ))}
    </Column>
  </>
);

/** The page of an expert who writes exercises or appears in videos. */
export function Expert() {
  const { id = '' } = useParams<'Expert'>();
  const { goBack } = useScreenNavigation();
  const expert = useExpert(id);
  return (
    <Container fill>
      <QueryView {...expert} source="expert">
        {author => (
          <ScrollView
            header={<Toolbar title={author.name} right={{ icon: 'closeIcon', action: goBack }} />}
            imageHeader={{ aspectRatio: 1.7, children: <ExpertHeader {...author} /> }}
          >
            <Column inline="p:20 bg:@backgroundColor">
              <Label title1Bold accessibilityRole="header" inline="mb:20">
                {author.name}
              </Label>
              <Label body>{author.bio}</Label>
              {author.links?.length ? <ExpertLinks links={author.links} /> : null}
            </Column>
            <Footer />
          </ScrollView>
        )}
      </QueryView>
      {expert.data ? null : <HeaderButton atop right icon="closeIcon" onPress={goBack} />}
    </Container>
  );
}
