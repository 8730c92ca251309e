import { AnswersPreview } from './previews/AnswersPreview';
import { ButtonPreview } from './previews/ButtonPreview';
import { CardsPreview } from './previews/CardsPreview';
import { ColorPreview } from './previews/ColorPreview';
import { ControlsPreview } from './previews/ControlsPreview';
import { CouplePreview } from './previews/CouplePreview';
import { DisplayPreview } from './previews/DisplayPreview';
import { ErrorsPreview } from './previews/ErrorsPreview';
import { IconsPreview } from './previews/IconsPreview';
import { InputsPreview } from './previews/InputsPreview';
import { LabelPreview } from './previews/LabelPreview';
import { ListsPreview } from './previews/ListsPreview';
import { LongTextsPreview } from './previews/LongTextsPreview';
import { MotionPreview } from './previews/MotionPreview';
import { OverlaysPreview } from './previews/OverlaysPreview';
import { PagePreview } from './previews/PagePreview';
import { PagersPreview } from './previews/PagersPreview';
import { PickersPreview } from './previews/PickersPreview';
import { PicturesPreview } from './previews/PicturesPreview';
import { RichTextPreview } from './previews/RichTextPreview';
import { ScrollingPreview } from './previews/ScrollingPreview';
import { SectionsPreview } from './previews/SectionsPreview';
import { ToolbarsPreview } from './previews/ToolbarsPreview';
import { TooltipsPreview } from './previews/TooltipsPreview';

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

export function renderPage(index: number) {
  const Page = pages[index]?.Page ?? ColorPreview;
  return <Page />;
}
