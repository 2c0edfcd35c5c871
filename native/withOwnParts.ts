import { cpSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

/** The app's own changes to the generated Android project. */

/** URL schemes of other apps: Android says only for these whether an app can open a link. */
const QUERIED_SCHEMES = ['line', 'whatsapp', 'tel', 'mailto', 'market', 'geo'];

const withManifest = (config: ExpoConfig) =>
  withAndroidManifest(config, (changed) => {
    const intents = QUERIED_SCHEMES.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    // They go into the template's own element, as the build may refuse a second one.
    const { queries } = changed.modResults.manifest;
    queries[0] = { ...queries[0], intent: [...(queries[0]?.intent ?? []), ...intents] };

    // A permission implies required hardware, and the store hides the app from phones without it. The app works without.
    changed.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus', 'microphone', 'location'].map(
      (part) => ({
        $: { 'android:name': `android.hardware.${part}`, 'android:required': 'false' },
      }),
    );

    // The app has no text that runs from right to left: on a phone set to Arabic its pages would be half mirrored.
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
    application.$['android:supportsRtl'] = 'false';

    // By default Android 8.1 and older, and any package that says so, allow unencrypted requests. Debug builds still do, as
    // the sandbox has no certificate.
    application.$['android:usesCleartextTraffic'] = 'false';

    application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';

    // Packages set other values for these attributes, and the build fails unless the app's are declared to replace them.
    AndroidConfig.Manifest.ensureToolsAvailable(changed.modResults);
    application.$['tools:replace'] =
      'android:supportsRtl,android:usesCleartextTraffic,android:allowBackup,android:fullBackupContent,android:dataExtractionRules';

    // The app reads its window size only once, so a phone that is unfolded or split must not resize it. Large screens respect
    // that only with this property.
    const keptWindow = {
      'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
      'android:value': 'true',
    };
    Object.assign(application.$, { 'android:resizeableActivity': 'false' });
    Object.assign(application, { property: [{ $: keptWindow }] });

    // Android recreates the activity for every change that isn't listed here, and the open page would be lost.
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(changed.modResults);
    activity.$['android:configChanges'] +=
      '|colorMode|density|fontScale|fontWeightAdjustment|layoutDirection|locale|navigation|touchscreen';
    return changed;
  });

const replaced = (text: string, known: string, by: string) => {
  if (!text.includes(known))
    throw new Error(
      `Cannot find "${known}", which withOwnParts.ts replaces or adds to. Has an update changed that code?`,
    );
  return text.replace(known, () => by);
};

/** The package of the app's own Kotlin. */
const OWN = 'com.korvelle.tavoro.own';

const withOwnFiles = (config: ExpoConfig) =>
  withDangerousMod(config, [
    'android',
    (changed) => {
      const { projectRoot, platformProjectRoot } = changed.modRequest;
      const main = join(platformProjectRoot, 'app/src/main');
      cpSync(join(projectRoot, 'native/own'), join(main, 'java', ...OWN.split('.')), { recursive: true });
      const rules = 'data_extraction_rules.xml';
      cpSync(join(projectRoot, 'native', rules), join(main, 'res/xml', rules));
      return changed;
    },
  ]);

const withStart = (config: ExpoConfig) =>
  withMainApplication(config, (changed) => {
    const { contents } = changed.modResults;
    const addAfter = (text: string, known: string, line: string) => replaced(text, known, `${known}\n${line}`);
    const prepared = addAfter(contents, 'loadReactNative(this)', `${OWN}.installOverrides(this)`);
    changed.modResults.contents = addAfter(prepared, 'PackageList(this).packages.apply {', `add(${OWN}.OwnModules())`);
    return changed;
  });

const withActivity = (config: ExpoConfig) =>
  withMainActivity(config, (changed) => {
    const own = replaced(changed.modResults.contents, ': ReactActivity()', `: ${OWN}.AppActivity()`);
    changed.modResults.contents = replaced(own, 'super.onCreate(null)', 'super.onCreate(savedInstanceState)');
    return changed;
  });

/** The signing key comes from the environment, so that no file holds a password. A release can't be built without it. */
const SIGNING = `signingConfigs {
        release {
            def keystore = System.getenv('KEYSTORE_FILE')
            storeFile keystore ? file(keystore) : null
            storePassword System.getenv('KEYSTORE_PASSWORD')
            keyAlias System.getenv('KEY_ALIAS')
            keyPassword System.getenv('KEY_PASSWORD')
        }`;

const withSigning = (config: ExpoConfig) =>
  withAppBuildGradle(config, (changed) => {
    const { contents } = changed.modResults;
    const [before = '', release = ''] = contents.split(/(?=\n {8}release \{)/);
    const signed = replaced(release, 'signingConfig signingConfigs.debug', 'signingConfig signingConfigs.release');
    changed.modResults.contents = replaced(before, 'signingConfigs {', SIGNING) + signed;
    return changed;
  });

/** A release build checks every package, which needs more memory than Expo's template gives Gradle. */
const withMemory = (config: ExpoConfig) =>
  withGradleProperties(config, (changed) => {
    const memory = '-Xmx4g -XX:MaxMetaspaceSize=1g';
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(changed.modResults, 'org.gradle.jvmargs', memory);
    return changed;
  });

const NATIVE_PROXY = 'react-native-reanimated/android/src/main/java/com/swmansion/reanimated/NativeProxy.kt';
const WRITE = 'updatePropsSynchronouslyMethod.invoke(';
const UNLESS_GONE = 'if (mFabricUIManager.resolveView(viewTag) == null) return@parse; ';

/**
 * Whenever an icon is drawn, Reanimated also updates views that are gone, each with a long log entry, and cheap phones freeze.
 * This patch skips those views, as Reanimated does itself from 4.7 on.
 */
const withReanimatedPatch = (config: ExpoConfig) =>
  withDangerousMod(config, [
    'android',
    (changed) => {
      const path = join(changed.modRequest.projectRoot, 'node_modules', NATIVE_PROXY);
      const original = readFileSync(path, 'utf8').replace(UNLESS_GONE, '');
      const start = 'try {\n                    ';
      writeFileSync(path, replaced(original, start + WRITE, start + UNLESS_GONE + WRITE));
      return changed;
    },
  ]);

const withOwnParts = (config: ExpoConfig) =>
  [withManifest, withOwnFiles, withStart, withActivity, withSigning, withMemory, withReanimatedPatch].reduce(
    (changed, add) => add(changed),
    config,
  );

export default withOwnParts;
