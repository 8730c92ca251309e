import { act, render, screen } from '@testing-library/react-native';
import { Image as PlatformImage } from 'expo-image';

import { reportNetwork } from '@tests/network';

import { Image, imageToSource, imageToUri } from './Image';

test.each([
  ['the full picture', { url: 'a', preview: 'b' }, false, 'a'],
  ['the preview', { url: 'a', preview: 'b' }, true, 'b'],
  ['the full picture without a preview', { url: 'a', preview: '' }, true, 'a'],
  ['nothing', undefined, true, undefined],
])('returns the address of %s', (_, image, preview, uri) => {
  expect(imageToSource(image, preview).uri).toBe(uri);
  expect(imageToUri(image)).toBe(image?.url);
});

test('doesn’t load a picture again whose address is only signed anew', () => {
  const keyOf = (uri: string) => {
    const view = render(<Image source={{ uri }} />);
    return view.UNSAFE_getByType(PlatformImage).props.source.cacheKey;
  };
  const photo = 'https://x.test/a.jpg';
  const addresses = [
    `${photo}?Key-Pair-Id=a&Signature=b`,
    `${photo}?Key-Pair-Id=a&Signature=c`,
    // Other services may store a new picture at the same place.
    `${photo}?GoogleAccessId=a&Signature=d`,
    `${photo}?w=48`,
  ];
  expect(addresses.map(keyOf)).toEqual([photo, photo, undefined, undefined]);
});

describe('the blurred placeholder of a picture', () => {
  const blurHash = 'LEHV6nWB2yk8pyo0adR*.7kCMdnj';
  const picture = () => screen.UNSAFE_queryByType(PlatformImage);

  test('is only shown for pictures from the network', () => {
    const view = render(<Image source={{ uri: 'https://x.test/a.png', blurHash }} />);
    expect(picture()?.props.placeholder).toEqual({ blurhash: blurHash });
    view.rerender(<Image source={{ uri: 'file:///a.png', blurHash }} />);
    expect(picture()?.props.placeholder).toBeNull();
  });

  test('is shown alone while there is no address', () => {
    render(<Image source={{ blurHash }} />);
    expect(picture()?.props.placeholder).toEqual({ blurhash: blurHash });
  });

  test('disappears if the picture can’t be loaded, which is retried when the network is back', () => {
    const view = render(<Image source={{ uri: 'https://x.test/a.png', blurHash }} />);
    act(() => picture()?.props.onError({ error: 'gone' }));
    expect(picture()).toBeNull();
    view.rerender(<Image image={{ url: 'https://x.test/b.png', blurHash }} />);
    expect(picture()?.props.placeholder).toEqual({ blurhash: blurHash });

    act(() => picture()?.props.onError({ error: 'offline' }));
    expect(picture()).toBeNull();
    act(() => reportNetwork(false));
    act(() => reportNetwork(true));
    expect(picture()).not.toBeNull();
  });
});
