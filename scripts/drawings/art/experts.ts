/*
 * Describes five more people in the same form as the partners, so that the same drawing code can
 * show them. Each is plain data: colours, a hairstyle by name and a shared set of clothes.
 */
import { clothes } from './partners';
import type { Partner } from './partners';

export const alix: Partner = {
  name: 'Alix',
  skin: '#F7CDAE',
  shade: '#E0A585',
  hair: '#E3A94F',
  shine: '#F3C67A',
  hairstyle: 'bob',
  glasses: '#443C47',
  clothes: clothes.yellow,
};

/**
 * The hat has its own fixed colours, equal to the yellow clothes, so other clothes would not
 * recolour it.
 */
export const deniz: Partner = {
  name: 'Deniz',
  skin: '#DDA27C',
  shade: '#BF8360',
  hair: '#4A3530',
  shine: '#644A42',
  hairstyle: 'rainHat',
  clothes: clothes.yellow,
};

export const lou: Partner = {
  name: 'Lou',
  skin: '#8D5746',
  shade: '#71402F',
  hair: '#2F2833',
  shine: '#51475A',
  hairstyle: 'bun',
  clothes: clothes.mint,
};

export const noor: Partner = {
  name: 'Noor',
  skin: '#CC9070',
  shade: '#AC7053',
  hair: '#D9D4DE',
  shine: '#F1EEF4',
  hairstyle: 'waves',
  clothes: clothes.coral,
};

/** The expert of this name, not the partner in `partners.ts`. */
const robin: Partner = {
  name: 'Robin',
  skin: '#F3C9AE',
  shade: '#D9A182',
  hair: '#A5866C',
  shine: '#BFA289',
  hairstyle: 'tuft',
  hasBeard: true,
  clothes: clothes.lilac,
};

/**
 * Robin is reached only through this object, which avoids a clash with the partner of that name.
 */
export const people = { alix, deniz, lou, noor, robin };
