const lateIcons = Object.keys(require('../../assets/icons.json'));

/** Also an ordinary word in code. */
const AMBIGUOUS = 'profile';

const isNamedIn = code => name =>
  name !== AMBIGUOUS && new RegExp(`["'\`]${name}["'\`]`).test(code);

/**
 * Fails the build if a module that runs before the browser has loaded `assets/icons.json` names one of its icons.
 * `codes` maps the paths of these modules to their code.
 */
exports.checkIcons = codes => {
  for (const [path, code] of codes) {
    const late = !path.endsWith('/iconNames.ts') && lateIcons.find(isNamedIn(code));
    if (late)
      throw new Error(
        `${path} shows "${late}" on the first screen. Add the icon to FIRST in scripts/drawings/icons/drawIcons.ts, then run: npm run drawings -- icons`,
      );
  }
};
