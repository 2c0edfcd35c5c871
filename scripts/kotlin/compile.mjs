import { execFile } from 'node:child_process';
import { root } from '../build.mjs';

/**
 * Compiles the app's own Kotlin without an Android SDK, against the sources of React Native and Expo. `stubs` stands in for
 * Android, Glide and OkHttp, and declares only what the app calls: add what new code needs.
 */

const OWN = 'native/own';
const STUBS = 'scripts/kotlin/stubs';
const java = 'android/src/main/java';
const react = 'node_modules/react-native/ReactAndroid/src/main/java';

const ARGUMENTS = [
  ...['-cp', 'node_modules/kotlin-compiler/lib/*', 'org.jetbrains.kotlin.cli.jvm.K2JVMCompiler'],
  ...['-nowarn', '-d', '.build/kotlin'],
  `-Xjava-source-roots=${react},node_modules/expo-modules-core/${java},${STUBS}`,
  ...[OWN, STUBS],
  ...['ReactDelegate.kt', 'ReactPackage.kt', 'bridge', 'internal/featureflags', 'modules/core', 'modules/network'].map(
    (path) => `${react}/com/facebook/react/${path}`,
  ),
  `node_modules/expo-notifications/${java}/expo/modules/notifications/service/delegates`,
];

export const compileKotlin = () =>
  new Promise((done, fail) => {
    execFile('java', ARGUMENTS, { cwd: root, maxBuffer: Infinity }, (error, _, output) => {
      const errors = output.split('\n').filter((line) => line.startsWith(OWN) || line.startsWith(STUBS));
      // The packages' own code never compiles, as the stubs lack most of Android. If it causes no errors, the compiler didn't
      // run.
      if (errors.length > 0) fail(new Error(errors.join('\n')));
      else if (output.includes(`${react}/`)) done();
      else fail(error);
    });
  });
