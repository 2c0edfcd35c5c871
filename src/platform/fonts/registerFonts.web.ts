import { createDomElement } from '../browser/createDomElement';
import { buildConfig } from '../buildConfig/buildConfig';
import { reportError } from '../errorReports/reportError';

/** URLs of the font files, by weight. */
const thai = {
  Thin: require('@expo-google-fonts/noto-sans-thai/100Thin/NotoSansThai_100Thin.ttf'),
  ExtraLight: require('@expo-google-fonts/noto-sans-thai/200ExtraLight/NotoSansThai_200ExtraLight.ttf'),
  Light: require('@expo-google-fonts/noto-sans-thai/300Light/NotoSansThai_300Light.ttf'),
  Regular: require('@expo-google-fonts/noto-sans-thai/400Regular/NotoSansThai_400Regular.ttf'),
  Medium: require('@expo-google-fonts/noto-sans-thai/500Medium/NotoSansThai_500Medium.ttf'),
  SemiBold: require('@expo-google-fonts/noto-sans-thai/600SemiBold/NotoSansThai_600SemiBold.ttf'),
  Bold: require('@expo-google-fonts/noto-sans-thai/700Bold/NotoSansThai_700Bold.ttf'),
  ExtraBold: require('@expo-google-fonts/noto-sans-thai/800ExtraBold/NotoSansThai_800ExtraBold.ttf'),
  Black: require('@expo-google-fonts/noto-sans-thai/900Black/NotoSansThai_900Black.ttf'),
};

const latin = {
  Extraleicht: require('@expo-google-fonts/inter/100Thin/Inter_100Thin.ttf'),
  Leicht: require('@expo-google-fonts/inter/200ExtraLight/Inter_200ExtraLight.ttf'),
  Buch: require('@expo-google-fonts/inter/300Light/Inter_300Light.ttf'),
  Kraftig: require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
  Halbfett: require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf'),
  Dreiviertelfett: require('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf'),
  Fett: require('@expo-google-fonts/inter/800ExtraBold/Inter_800ExtraBold.ttf'),
  Extrafett: require('@expo-google-fonts/inter/900Black/Inter_900Black.ttf'),
};

const THAI_LETTERS = 'U+0E00-0E7F';
/** Greek, small digits, arrows and signs, which the Thai font lacks. */
const SIGNS = 'U+00B2-00B5,U+0370-03FF,U+2070-2BFF';

const face = (family: string, file: string, range?: string) =>
  `@font-face{font-family:"${family}";src:url("${file}");font-display:swap${range ? `;unicode-range:${range}` : ''}}`;

// If two files have the same letter, the browser takes the one that is declared last.
const facesOfCountry = {
  th: () =>
    Object.entries(thai).flatMap(([cut, file]) => {
      const family = `NotoSansThai-${cut}`;
      return [face(family, latin.Kraftig, SIGNS), face(family, file)];
    }),
  id: () =>
    ['TestSohne', 'TestSohneBreit'].flatMap((name) =>
      Object.entries(latin).flatMap(([cut, file]) => {
        const family = `${name}-${cut}`;
        return [face(family, file), face(family, thai.Regular, THAI_LETTERS)];
      }),
    ),
};

/** A computer may have no emoji font. This one is large, so the browser only loads it when it draws an emoji. */
const emoji = face('Emoji', require('@fontsource/noto-color-emoji/files/noto-color-emoji-emoji-400-normal.woff2'));

/** The fonts of the first screen. */
const FIRST = {
  th: ['NotoSansThai-Regular', 'NotoSansThai-Medium', 'NotoSansThai-SemiBold'],
  id: ['TestSohne-Kraftig', 'TestSohne-Halbfett', 'TestSohne-Dreiviertelfett'],
};

/** Declares the fonts. The browser loads each one when a text first needs it, and those of the first screen at once. */
export const registerFonts = () => {
  const country = buildConfig.ENV === 'th' ? 'th' : 'id';
  document.head.append(createDomElement('style', {}, ...facesOfCountry[country](), emoji));
  for (const family of FIRST[country])
    document.fonts.load(`1em "${family}"`).catch((error) => reportError(error, { unless: 'NetworkError' }));
};
