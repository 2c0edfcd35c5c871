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

/** What the app's native project has beside what its packages put there. */

/** Other apps that the app asks for before it opens their links: Android keeps quiet about all others. */
const ASKED_FOR = ['line', 'whatsapp', 'tel', 'mailto', 'market', 'geo'];

const withManifest = (config: ExpoConfig) =>
  withAndroidManifest(config, (changed) => {
    const intent = ASKED_FOR.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    changed.modResults.manifest.queries.push({ intent });

    // Each permission hides the app in the store from whoever lacks the part that it is for. The app does without them.
    changed.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus', 'microphone', 'location'].map(
      (part) => ({
        $: { 'android:name': `android.hardware.${part}`, 'android:required': 'false' },
      }),
    );

    // The app has no text that runs from right to left: on a phone set to Arabic its pages would be half mirrored.
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
    application.$['android:supportsRtl'] = 'false';

    // Else requests may go out unencrypted up to Android 8.1, and wherever a package says so. Debug builds still may: the
    // sandbox has no certificate.
    application.$['android:usesCleartextTraffic'] = 'false';

    // Packages say something else, and the build stops when nothing says whose word holds: the app's does.
    AndroidConfig.Manifest.ensureToolsAvailable(changed.modResults);
    application.$['tools:replace'] =
      'android:supportsRtl,android:usesCleartextTraffic,android:allowBackup,android:fullBackupContent,android:dataExtractionRules';

    // The app measures its window once: it keeps that size on a phone that is unfolded or split, and on large screens,
    // which respect it only where the property says so.
    const keptWindow = {
      'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
      'android:value': 'true',
    };
    Object.assign(application.$, { 'android:resizeableActivity': 'false' });
    Object.assign(application, { property: [{ $: keptWindow }] });

    // For any other change the system makes the window anew, and the page that was open is gone.
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(changed.modResults);
    activity.$['android:configChanges'] +=
      '|colorMode|density|fontScale|fontWeightAdjustment|layoutDirection|locale|navigation|touchscreen';
    return changed;
  });

const replaced = (text: string, known: string, by: string) => {
  if (!text.includes(known)) throw new Error(`The native project has no "${known}" to go on from.`);
  return text.replace(known, () => by);
};

/** The package of the app's own Kotlin. */
const OWN = 'com.korvelle.tavoro.own';

const withKotlin = (config: ExpoConfig) =>
  withDangerousMod(config, [
    'android',
    (changed) => {
      const { projectRoot, platformProjectRoot } = changed.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main/java', ...OWN.split('.'));
      cpSync(join(projectRoot, 'native/own'), folder, { recursive: true });
      return changed;
    },
  ]);

const withStart = (config: ExpoConfig) =>
  withMainApplication(config, (changed) => {
    const { contents } = changed.modResults;
    const addAfter = (text: string, known: string, line: string) => replaced(text, known, `${known}\n${line}`);
    const prepared = addAfter(contents, 'loadReactNative(this)', `${OWN}.prepare(this)`);
    changed.modResults.contents = addAfter(prepared, 'PackageList(this).packages.apply {', `add(${OWN}.OwnModules())`);
    return changed;
  });

const withWindow = (config: ExpoConfig) =>
  withMainActivity(config, (changed) => {
    const own = replaced(changed.modResults.contents, ': ReactActivity()', `: ${OWN}.AppWindow()`);
    changed.modResults.contents = replaced(own, 'super.onCreate(null)', 'super.onCreate(savedInstanceState)');
    return changed;
  });

/** Read while a release is built, so that no file holds a password. Without them no release comes about. */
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

/** What Expo's template leaves Gradle runs out while a release is checked: each package is read for that. */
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
 * Whenever an icon is drawn, Reanimated writes to all views that have moved, those that are gone included, and each of
 * these prints a long report: cheap phones stand still. From 4.7 on it looks first, too.
 */
const withCalmMotion = (config: ExpoConfig) =>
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
  [withManifest, withKotlin, withStart, withWindow, withSigning, withMemory, withCalmMotion].reduce(
    (changed, add) => add(changed),
    config,
  );

export default withOwnParts;
