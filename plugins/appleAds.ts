import { type ConfigPlugin, IOSConfig, withXcodeProject } from 'expo/config-plugins';

/** With this framework Adjust recognises installations that an advertisement in Apple's store has led to. */
const addAppleAds: ConfigPlugin = app =>
  withXcodeProject(app, mod => {
    const { uuid } = IOSConfig.XcodeUtils.getApplicationNativeTarget({
      project: mod.modResults,
      projectName: mod.modRequest.projectName!,
    });
    mod.modResults.addFramework('AdServices.framework', { target: uuid, weak: true });
    return mod;
  });

export default addAppleAds;
