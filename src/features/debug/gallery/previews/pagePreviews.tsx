import {
  CTA,
  Column,
  Footer,
  ImageIcon,
  OnboardingScreen,
  ScalingWrapper,
  ScrollView,
  Avatar,
  Label,
  Toolbar,
  Error as ErrorView,
  NotConnected,
  QueryView,
} from '@/components';
import { KindoraLogo } from '@/components/wordmarks';

import { showClicked, Specimen } from './Specimen';

/** The layout of the onboarding pages and the elements used on them. */
export const PagePreview = () => (
  <ScrollView>
    <OnboardingScreen
      titleTr="accounts.email_disclaimer_title"
      descriptionTr="accounts.email_disclaimer_body"
      skipTr="consent.cta_skip"
      onSkip={showClicked}
    >
      <Specimen name="CTA" inline="ph:20 ai:flex-start">
        <CTA
          icon={<ImageIcon icon="shareIcon" color="primaryColor" inline="mr:6" />}
          tr="sharing.share_generic_cta"
          onPress={showClicked}
        />
      </Specimen>
      <Specimen name="ScalingWrapper" inline="ai:center p:20">
        <ScalingWrapper>
          <Column inline="p:20 bg:@primaryColorLight">
            <KindoraLogo />
          </Column>
        </ScalingWrapper>
      </Specimen>
    </OnboardingScreen>
    <Footer />
  </ScrollView>
);

export const ToolbarsPreview = () => (
  <ScrollView inline="pv:20">
    <Specimen name="Toolbar: back, close, both">
      <Toolbar tr="settings.language" back={showClicked} />
      <Toolbar tr="settings.language" close={showClicked} />
      <Toolbar title="A title too long to fit on one line" back={showClicked} close={showClicked} />
    </Specimen>
    <Specimen name="Toolbar: an icon, an element, no title">
      <Toolbar
        tr="settings.language"
        back={showClicked}
        right={{ icon: 'shareIcon', action: showClicked }}
      />
      <Toolbar
        tr="settings.language"
        back={showClicked}
        rightComponent={
          <Label callout tr="misc.edit" onPress={showClicked} accessibilityRole="button" />
        }
      />
      <Toolbar close={showClicked}>
        <Column inline="f:1 ai:center">
          <Avatar size={32} />
        </Column>
      </Toolbar>
    </Specimen>
    <Specimen name="Toolbar: transparent, without the status area">
      <Column inline="bg:@secondaryColor">
        <Toolbar transparent safe={false} tr="settings.language" inline="pt:0" back={showClicked} />
      </Column>
    </Specimen>
  </ScrollView>
);

export const ErrorsPreview = () => (
  <ScrollView inline="pv:20">
    <Specimen name="Error without a message">
      <Column inline="h:420">
        <ErrorView source="gallery" retry={showClicked} />
      </Column>
    </Specimen>
    <Specimen name="Error with a message">
      <Column inline="h:420">
        <ErrorView source="gallery" message="This is what went wrong." retry={showClicked} />
      </Column>
    </Specimen>
    <Specimen name="Error without a network">
      <NotConnected source="gallery" />
    </Specimen>
    <Specimen name="QueryView that loads">
      <QueryView data={undefined} loading refresh={showClicked}>
        {() => null}
      </QueryView>
    </Specimen>
    <Specimen name="QueryView with nothing to show">
      <QueryView data={[]} refresh={showClicked} empty={<Label center>Nothing here yet</Label>}>
        {() => null}
      </QueryView>
    </Specimen>
  </ScrollView>
);
