import type { Hairstyle } from './hair';

/**
 * Robin has a cloud of dark curls and wears yellow; Kim has short copper hair and wears coral.
 * Their bodies are the two halves of the mark, so that side by side they make a heart.
 */
export interface Partner {
  name: string;
  skin: string;
  shade: string;
  hair: string;
  shine: string;
  hairstyle: Hairstyle;
  freckles?: boolean;
  hasBeard?: boolean;
  /** The colour of their rims. */
  glasses?: string;
  striped?: boolean;
  clothes: Clothes;
}

export interface Clothes {
  cloth: string;
  fold: string;
  trim: string;
}

export const clothes = {
  coral: { cloth: '#EF7E7F', fold: '#DB6668', trim: '#FFB5A2' },
  yellow: { cloth: '#FFE066', fold: '#F2CB45', trim: '#FFF1B3' },
  lilac: { cloth: '#857FF0', fold: '#7772D6', trim: '#AEA9F7' },
  mint: { cloth: '#CCF0DA', fold: '#AEDFC2', trim: '#E9FAF0' },
} satisfies Record<string, Clothes>;

export const robin: Partner = {
  name: 'Robin',
  skin: '#B8735A',
  shade: '#9C5C48',
  hair: '#3B3340',
  shine: '#544A5C',
  hairstyle: 'curls',
  clothes: clothes.yellow,
};

export const kim: Partner = {
  name: 'Kim',
  skin: '#FFD0BC',
  shade: '#F0A790',
  hair: '#D9583F',
  shine: '#EC7A5E',
  hairstyle: 'tuft',
  freckles: true,
  striped: true,
  clothes: clothes.coral,
};
