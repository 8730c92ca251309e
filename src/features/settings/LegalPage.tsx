import { Container, Footer, HtmlView, QueryView, ScrollView, Toolbar } from '@/components';
import { RequestError, useQuery } from '@/core/requests';
import type { TextKey } from '@/core/texts';
import { useScreenNavigation } from '@/navigation/routes';

type Section = 'privacyPolicy' | 'termsAndConditions';

/** Also used as the cache key, so don't change its whitespace. */
const queryFor = (section: Section) => `
  {
    websites(first: 1) {
      ${section} {
        html
      }
    }
  }
`;
export const PRIVACY_POLICY = queryFor('privacyPolicy');
export const TERMS_AND_CONDITIONS = queryFor('termsAndConditions');

interface Websites {
  websites?: { [Name in Section]?: { html?: string } }[];
}

interface Props {
  section: Section;
  query: string;
  titleTr: TextKey;
}

function LegalPage({ section, query, titleTr }: Props) {
  const { goBack } = useScreenNavigation();
  const { data, error, loading, refetch } = useQuery<Websites>(query);
  return (
    <Container fill>
      <Toolbar tr={titleTr} close={goBack} />
      <QueryView
        data={data?.websites?.[0]?.[section]?.html}
        error={error ?? (data && new RequestError('The reply has no text'))}
        loading={loading}
        refresh={refetch}
        source={section}
      >
        {html => (
          <ScrollView>
            <HtmlView content={html} inline="p:20" />
            <Footer />
          </ScrollView>
        )}
      </QueryView>
    </Container>
  );
}

export const PrivacyPolicy = () => (
  <LegalPage section="privacyPolicy" query={PRIVACY_POLICY} titleTr="profile.privacy" />
);

export const TermsAndConditions = () => (
  <LegalPage section="termsAndConditions" query={TERMS_AND_CONDITIONS} titleTr="profile.terms" />
);
