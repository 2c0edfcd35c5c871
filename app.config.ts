import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

/** The phone build of each country. Settings are `EXPO_PUBLIC_*` values, as in `src/platform/buildConfig`. */

const COUNTRIES = {
  th: { id: 'com.korvelle.tavoro', scheme: 'korvelle' },
  id: { id: 'com.korvelle.tavoro.id', scheme: 'tavoro-id' },
};

const setting = (name: string) => process.env[`EXPO_PUBLIC_${name}`] || undefined;

/** Permissions that no package adds by itself, and what the app uses them for. */
const PERMISSIONS = [
  'android.permission.ACCESS_FINE_LOCATION', // clinics near you, the air where you are
  'android.permission.POST_NOTIFICATIONS', // answers of the assistant, appointments, reminders
  'android.permission.CAMERA', // meals, skin, medical reports
  'android.permission.RECORD_AUDIO', // a baby's crying, spoken notes
  'android.permission.READ_CALENDAR', // appointments in your calendar
  'android.permission.WRITE_CALENDAR',
  'android.permission.VIBRATE',
];

/** Permissions that packages add, but the app doesn't need. Users pick photos in the system's picker, which needs none. */
const UNUSED_PERMISSIONS = [
  'android.permission.READ_MEDIA_AUDIO',
  'android.permission.READ_MEDIA_IMAGES',
  'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
  'android.permission.READ_MEDIA_VIDEO',
  'android.permission.SYSTEM_ALERT_WINDOW',
];

/**
 * Links to these hosts open the app, if the host serves an `assetlinks.json`. The Indonesian app has none of the shop's pages.
 */
const linkHosts = (country: string) =>
  [...(country === 'th' ? ['SHOP_DOMAIN'] : []), 'ONELINK_HOST', 'BRANCH_HOST']
    .map((name) => setting(`${name}_${country.toUpperCase()}`)?.replace(/^https?:\/\//, ''))
    .filter((host) => host !== undefined);

/** Plugins of services whose native part needs a key. Without its key a service is left out, and the app works without it. */
const keyedPlugins = () => {
  const { GOOGLE_SERVICES_FILE, SENTRY_ORG, SENTRY_PROJECT, BRANCH_KEY, FACEBOOK_CLIENT_TOKEN } = process.env;
  const appID = setting('FACEBOOK_APP_ID');
  const plugins: NonNullable<ExpoConfig['plugins']> = [];
  if (GOOGLE_SERVICES_FILE) plugins.push('@react-native-firebase/app');
  // Uploads a release's source maps to Sentry, which needs SENTRY_AUTH_TOKEN.
  if (setting('SENTRY_DSN'))
    plugins.push(['@sentry/react-native/expo', { organization: SENTRY_ORG, project: SENTRY_PROJECT }]);
  if (BRANCH_KEY) plugins.push(['@config-plugins/react-native-branch', { apiKey: BRANCH_KEY }]);
  if (appID) {
    if (!FACEBOOK_CLIENT_TOKEN)
      throw new Error('Set FACEBOOK_CLIENT_TOKEN too: with the id alone the app would end as it starts.');
    const facebook = { appID, clientToken: FACEBOOK_CLIENT_TOKEN, displayName: 'Tavoro', scheme: `fb${appID}` };
    plugins.push(['react-native-fbsdk-next', facebook]);
  }
  return plugins;
};

/** The font files of each weight, by the names that the app's styles use. */
const FONTS = {
  th: {
    families: ['NotoSansThai'],
    file: (weight: string) => `@expo-google-fonts/noto-sans-thai/${weight}/NotoSansThai_${weight}.ttf`,
    weights: {
      Thin: '100Thin',
      ExtraLight: '200ExtraLight',
      Light: '300Light',
      Regular: '400Regular',
      Medium: '500Medium',
      SemiBold: '600SemiBold',
      Bold: '700Bold',
      ExtraBold: '800ExtraBold',
      Black: '900Black',
    },
  },
  id: {
    families: ['TestSohne', 'TestSohneBreit'],
    file: (weight: string) => `@expo-google-fonts/inter/${weight}/Inter_${weight}.ttf`,
    weights: {
      Extraleicht: '100Thin',
      Leicht: '200ExtraLight',
      Buch: '300Light',
      Kraftig: '400Regular',
      Halbfett: '500Medium',
      Dreiviertelfett: '600SemiBold',
      Fett: '800ExtraBold',
      Extrafett: '900Black',
    },
  },
};

const fonts = (country: keyof typeof COUNTRIES) => {
  const { families, file, weights } = FONTS[country];
  return families.flatMap((family) =>
    Object.entries(weights).map(([name, weight]) => ({
      fontFamily: `${family}-${name}`,
      fontDefinitions: [{ path: `node_modules/${file(weight)}`, weight: 400 }],
    })),
  );
};

const android = (country: keyof typeof COUNTRIES): Partial<ExpoConfig> => {
  const { id, scheme } = COUNTRIES[country];
  const hosts = linkHosts(country);
  return {
    scheme,
    android: {
      package: id,
      // The store accepts each number only once.
      versionCode: Number(process.env.VERSION_CODE ?? 1),
      permissions: PERMISSIONS,
      blockedPermissions: UNUSED_PERMISSIONS,
      allowBackup: false,
      adaptiveIcon: {
        foregroundImage: './src/assets/images/icon-foreground.png',
        monochromeImage: './src/assets/images/icon-monochrome.png',
        backgroundColor: '#FFFFFF',
      },
      googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
      // Without any key the first map would crash the app. With a wrong one it stays empty.
      config: {
        googleMaps: { apiKey: process.env.GOOGLE_MAPS_ANDROID_KEY || setting('GOOGLE_MAPS_API_KEY') || 'none' },
      },
      intentFilters:
        hosts.length > 0
          ? [
              {
                action: 'VIEW',
                autoVerify: true,
                category: ['BROWSABLE', 'DEFAULT'],
                data: hosts.map((host) => ({ scheme: 'https', host })),
              },
            ]
          : undefined,
    },
    plugins: [
      // The first plugin in the list runs last, so it can change what the others have written.
      './native/withOwnParts',
      [
        'expo-splash-screen',
        { image: './src/assets/images/launch-mark.png', imageWidth: 144, backgroundColor: '#338BFF' },
      ],
      ['onesignal-expo-plugin', { mode: 'production', smallIcons: ['./src/assets/images/notice-icon.png'] }],
      ['expo-notifications', { icon: './src/assets/images/notice-icon.png' }],
      'expo-secure-store',
      // Playback continues while the screen is off: white noise helps a baby to sleep.
      ['expo-audio', { enableBackgroundPlayback: true, enableBackgroundRecording: false }],
      ['expo-font', { android: { fonts: fonts(country) } }],
      ...keyedPlugins(),
    ],
  };
};

/** Only phone builds need a country. The browser build serves both. */
const isPhoneBuild = process.argv.some((word) =>
  ['prebuild', 'run:android', 'android', '--platform=android'].includes(word),
);

export default (): ExpoConfig => {
  const country = setting('ENV');
  const isCountry = country === 'th' || country === 'id';
  if (isPhoneBuild && !isCountry)
    throw new Error('Set EXPO_PUBLIC_ENV to "th" or "id": a phone build is for one country.');
  const config: ExpoConfig = {
    name: 'Tavoro',
    slug: 'korvelle',
    // The marketplace can require a minimum version.
    version: process.env.VERSION_NAME ?? version,
    platforms: ['android', 'web'],
    orientation: 'portrait',
    userInterfaceStyle: 'light',
    icon: './src/assets/images/icon.png',
    web: { bundler: 'metro', output: 'single', favicon: './src/assets/images/icon.png' },
    experiments: { reactCompiler: true },
  };
  return isCountry ? { ...config, ...android(country) } : config;
};
