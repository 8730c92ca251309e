import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const CHANGES = [
  {
    tag: 'old-intent',
    anchor: /super\.onCreate/,
    offset: 0,
    newSrc: `    val history = android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || (intent.flags and history) != 0) intent = android.content.Intent()`,
  },
  {
    tag: 'new-link',
    anchor: /^class MainActivity/,
    offset: 1,
    newSrc: `  override fun onNewIntent(intent: android.content.Intent) {
    intent.data?.let { expo.modules.linking.ExpoLinkingModule.initialURL = it }
    super.onNewIntent(intent)
  }
`,
  },
];

/**
 * When the user returns to an app that Android has stopped, the system first hands over the old intent again, whose
 * link or push would open its screen a second time. If a new link has brought the user back, it follows at once.
 * Expo drops it, since it isn't ready yet, so it is stored where the app looks for its first link.
 */
const currentLink: ConfigPlugin = app =>
  withMainActivity(app, mod => {
    for (const change of CHANGES) {
      const src = mod.modResults.contents;
      const merged = CodeGenerator.mergeContents({ ...change, src, comment: '//' });
      mod.modResults.contents = merged.contents;
    }
    return mod;
  });

export default currentLink;
