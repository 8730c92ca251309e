import { ButtonPreview } from './ButtonPreview';
import { CardsPreview } from './CardsPreview';
import { ColorPreview } from './ColorPreview';
import { ControlsPreview } from './ControlsPreview';
import { DisplayPreview } from './DisplayPreview';
import { ErrorsPreview } from './ErrorsPreview';
import { IconsPreview } from './IconsPreview';
import { InputsPreview } from './InputsPreview';
import { LabelPreview } from './LabelPreview';
import { ListsPreview } from './ListsPreview';
import { MotionPreview } from './MotionPreview';
import { OverlaysPreview } from './OverlaysPreview';
import { PagersPreview } from './PagersPreview';
import { PickersPreview } from './PickersPreview';
import { PicturesPreview } from './PicturesPreview';
import { RichTextPreview } from './RichTextPreview';

const pages = [
  { name: 'Colors', Page: ColorPreview },
  { name: 'Labels', Page: LabelPreview },
  { name: 'Buttons', Page: ButtonPreview },
  { name: 'Icons', Page: IconsPreview },
  { name: 'Cards', Page: CardsPreview },
  { name: 'Controls', Page: ControlsPreview },
  { name: 'Inputs', Page: InputsPreview },
  { name: 'Pickers', Page: PickersPreview },
  { name: 'Display', Page: DisplayPreview },
  { name: 'Rich text', Page: RichTextPreview },
  { name: 'Lists', Page: ListsPreview },
  { name: 'Pagers', Page: PagersPreview },
  { name: 'Overlays', Page: OverlaysPreview },
  { name: 'Errors', Page: ErrorsPreview },
  { name: 'Motion', Page: MotionPreview },
  { name: 'Pictures', Page: PicturesPreview },
];

export const pageNames = pages.map(({ name }) => name);

export function renderPage(index: number) {
  const Page = pages[index]?.Page ?? ColorPreview;
  return <Page />;
}
