import { useEffect, useState } from 'react';

import { Column, Container, Gap, ScrollView, SegmentedControl, Toolbar } from '@/components';
import { changeLanguage, getCurrentLocale } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';
import { SupportedLanguages } from '@contract/profile';

import { ButtonPreview, CardsPreview } from './previews/buttonPreviews';
import { ControlsPreview } from './previews/ControlsPreview';
import { AnswersPreview, CouplePreview } from './previews/couplePreviews';
import { DisplayPreview } from './previews/DisplayPreview';
import { InputsPreview, PickersPreview } from './previews/inputPreviews';
import { ListsPreview, SectionsPreview } from './previews/listPreviews';
import { MotionPreview } from './previews/MotionPreview';
import { OverlaysPreview, TooltipsPreview } from './previews/overlayPreviews';
import { ErrorsPreview, PagePreview, ToolbarsPreview } from './previews/pagePreviews';
import { PagersPreview } from './previews/PagersPreview';
import { ScrollingPreview } from './previews/ScrollingPreview';
import { LongTextsPreview, RichTextPreview } from './previews/textPreviews';
import {
  ColorPreview,
  IconsPreview,
  LabelPreview,
  PicturesPreview,
} from './previews/themePreviews';

const pages = [
  { name: 'Colors', Page: ColorPreview },
  { name: 'Labels', Page: LabelPreview },
  { name: 'Buttons', Page: ButtonPreview },
  { name: 'Long texts', Page: LongTextsPreview },
  { name: 'Icons', Page: IconsPreview },
  { name: 'Cards', Page: CardsPreview },
  { name: 'Controls', Page: ControlsPreview },
  { name: 'Inputs', Page: InputsPreview },
  { name: 'Pickers', Page: PickersPreview },
  { name: 'Display', Page: DisplayPreview },
  { name: 'Rich text', Page: RichTextPreview },
  { name: 'Toolbars', Page: ToolbarsPreview },
  { name: 'Scrolling', Page: ScrollingPreview },
  { name: 'Lists', Page: ListsPreview },
  { name: 'Sections', Page: SectionsPreview },
  { name: 'Pagers', Page: PagersPreview },
  { name: 'Overlays', Page: OverlaysPreview },
  { name: 'Tooltips', Page: TooltipsPreview },
  { name: 'Page', Page: PagePreview },
  { name: 'Errors', Page: ErrorsPreview },
  { name: 'Couple', Page: CouplePreview },
  { name: 'Answers', Page: AnswersPreview },
  { name: 'Motion', Page: MotionPreview },
  { name: 'Pictures', Page: PicturesPreview },
];

export const pageNames = pages.map(({ name }) => name);

function renderPage(index: number) {
  const Page = pages[index]?.Page ?? ColorPreview;
  return <Page />;
}

const languages = Object.values(SupportedLanguages);

/** Switches the gallery's texts to the next language. On unmount the app's own language is restored. */
function useNextLanguage() {
  const [language] = useState(() => getCurrentLocale() ?? SupportedLanguages.English);
  useEffect(() => () => void changeLanguage(language), [language]);

  return () => {
    const current = languages.indexOf(getCurrentLocale() ?? language);
    return changeLanguage(languages[(current + 1) % languages.length] ?? language);
  };
}

/** Shows the theme and all components of the UI kit, for their development. */
export function ComponentGallery() {
  const { goBack } = useScreenNavigation();
  const [page, setPage] = useState(0);
  const showNextLanguage = useNextLanguage();

  return (
    <Container fill modal>
      <Toolbar
        title="Component Gallery"
        back={goBack}
        right={{ icon: 'languageIcon', action: showNextLanguage }}
      />
      <Column>
        <ScrollView horizontal inline="p:10">
          <SegmentedControl
            values={pageNames}
            selectedIndex={page}
            onChange={setPage}
            backgroundColor={Colors.lightGrey}
            style={{ width: pageNames.length * 96 }}
          />
        </ScrollView>
      </Column>
      {renderPage(page)}
      <Gap bottom />
    </Container>
  );
}
