import { ButtonPreview } from './ButtonPreview';
import { CardsPreview } from './CardsPreview';
import { ColorPreview } from './ColorPreview';
import { ControlsPreview } from './ControlsPreview';
import { DisplayPreview } from './DisplayPreview';
import { IconsPreview } from './IconsPreview';
import { LabelPreview } from './LabelPreview';

const pages = [
  { name: 'Colors', Page: ColorPreview },
  { name: 'Labels', Page: LabelPreview },
  { name: 'Buttons', Page: ButtonPreview },
  { name: 'Icons', Page: IconsPreview },
  { name: 'Cards', Page: CardsPreview },
  { name: 'Controls', Page: ControlsPreview },
  { name: 'Display', Page: DisplayPreview },
];

export const pageNames = pages.map(({ name }) => name);

export function renderPage(index: number) {
  const Page = pages[index]?.Page ?? ColorPreview;
  return <Page />;
}
