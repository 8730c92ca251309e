/**
 * Carries out each `import()` in builds for users. Expo's own function imports a module as soon as the script that
 * has it has run, even if scripts that the module needs haven't.
 */
module.exports = async (id, scripts) => {
  if (scripts?.[id]) await globalThis.__loadBundleAsync(scripts[id]);
  return require.importAll(id);
};
