import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

/**
 * Keeps couples' answers out of the list of open apps on Android, where the system takes its picture of the app before
 * the lock screen can be drawn. Before Android 13, an app could only do that by forbidding screenshots, too.
 */
const noPreview: ConfigPlugin = app =>
  withMainActivity(app, mod => {
    const { contents } = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      tag: 'no-preview',
      anchor: /super\.onCreate/,
      offset: 1,
      newSrc: '    if (android.os.Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)',
      comment: '//',
    });
    mod.modResults.contents = contents;
    return mod;
  });

export default noPreview;
