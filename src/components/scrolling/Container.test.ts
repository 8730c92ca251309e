import { containerStyle, type ContainerLook } from './Container';

const safe = { top: 47, bottom: 34 };

test.each<[string, ContainerLook, object]>([
  ['keeps the system bars free', {}, { flex: 1, paddingTop: 47, paddingBottom: 34 }],
  ['adds to the padding of style', { style: { paddingTop: 10 } }, { paddingTop: 57 }],
  ['replaces the padding of inline', { inline: 'pt:10' }, { paddingTop: 47 }],
  ['leaves all padding to the screen', { fill: true, inline: 'pt:10' }, { paddingTop: 10 }],
  [
    'lays inline over centring',
    { center: true, inline: 'ai:flex-end' },
    { alignItems: 'flex-end' },
  ],
])('%s', (_, look, expected) => {
  expect(containerStyle(look, safe)).toMatchObject(expected);
});

test('has no background if it is transparent', () => {
  const look = { transparent: true, inline: 'bg:@light', style: { backgroundColor: 'red' } };
  expect(containerStyle(look, safe)).not.toHaveProperty('backgroundColor');
});
