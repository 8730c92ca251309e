import { Avatar, Column, Label, ScrollView, Toolbar } from '@/components';

import { showClicked } from './showClicked';
import { Specimen } from './Specimen';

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
