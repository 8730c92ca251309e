import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

/**
 * When the user returns to an app that Android has stopped, the system hands over the link again that started
 * it before.
 */
const forgetOldLinks: ConfigPlugin = app =>
  withMainActivity(app, mod => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      tag: 'old-links',
      src: mod.modResults.contents,
      anchor: /super\.onCreate/,
      offset: 0,
      comment: '//',
      newSrc: `    val history = android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || (intent.flags and history) != 0) intent.data = null`,
    }).contents;
    return mod;
  });

export default forgetOldLinks;
