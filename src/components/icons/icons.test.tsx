import { render } from '@testing-library/react-native';

import { Colors } from '@/core/theme';

import { Path } from '../svg';
import type { IconName } from './iconNames';
import { ICONS } from './icons';
import type { IconProps } from './SvgIcon';

function fillsOf(name: IconName, props: IconProps) {
  const Icon = ICONS[name]();
  const view = render(<Icon {...props} />);
  return view.UNSAFE_getAllByType(Path).map(path => path.props.fill as string | undefined);
}

const groupFillOf = (name: IconName, props: IconProps) => {
  const Icon = ICONS[name]();
  return render(<Icon {...props} />).UNSAFE_getByProps({ fillRule: 'evenodd' }).props.fill;
};

describe('icons with their own rules for colours', () => {
  test('each speech bubble has its own colour, if there are two', () => {
    expect(fillsOf('chatIcon', { fills: ['red', 'blue'] })).toEqual(['red', 'blue']);
    expect(fillsOf('chatIcon', { fill: 'red' })).toEqual(['red', 'red']);
  });

  test.each<[IconName, IconProps, string]>([
    ['closeIcon', { fills: ['red', 'blue'] }, Colors.dark],
    ['profile', {}, 'none'],
    ['profile', { fill: 'red' }, 'red'],
    ['bulbIcon', {}, Colors.dark],
    ['bulbIcon', { fills: ['red'] }, 'none'],
  ])('draws %s with %j in %s', (name, props, fill) => {
    expect(groupFillOf(name, props)).toBe(fill);
  });

  test('the flame has fixed colours', () => {
    expect(fillsOf('streakIcon', { fill: 'red' })).toEqual(['#BD2D80', '#FEE066']);
  });
});
