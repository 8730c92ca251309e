import { useState } from 'react';
import { Keyboard } from 'react-native';

import { ImageIcon } from '@/components';
import { Colors } from '@/core/theme';

import { ChosenPhotos, PhotoPicker, useChosenPhotos, type ChosenPhoto } from './PhotoPicker';
import { TextBar } from './TextBar';

export interface Written {
  text: string;
  photos: ChosenPhoto[];
}

interface Props {
  draft?: string;
  /** The field gets the focus whenever this value changes. */
  focusOn?: unknown;
  onDraftChange?: (text: string) => void;
  onSend: (written: Written) => void;
}

/** Where messages are written: a text, photos or both. */
export function InputBar({ draft, focusOn, onDraftChange, onSend }: Props) {
  const [photos, setPhotos] = useChosenPhotos();
  const [isPicking, setPicking] = useState(false);

  const togglePicker = () => {
    Keyboard.dismiss();
    setPicking(isOpen => !isOpen);
  };
  const send = (text: string) => {
    onSend({ text, photos });
    setPhotos([]);
    setPicking(false);
  };

  return (
    <>
      {photos.length ? <ChosenPhotos photos={photos} onChange={setPhotos} /> : null}
      <TextBar
        {...{ draft, focusOn }}
        canSend={text =>
          Boolean(text || photos.length) && !photos.some(({ isPreparing }) => isPreparing)
        }
        onChange={onDraftChange}
        onFocus={() => setPicking(false)}
        onSend={send}
      >
        <ImageIcon
          icon="addIcon"
          color={Colors.primaryColor}
          aria-expanded={isPicking}
          onPress={togglePicker}
          inline="h:40"
        />
      </TextBar>
      {isPicking ? <PhotoPicker chosen={photos} onChange={setPhotos} /> : null}
    </>
  );
}
