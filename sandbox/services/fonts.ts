import { readFile } from 'node:fs/promises';
import { file, notFound } from '../http/responses';
import { route } from '../http/router';

const FILES: Record<string, string> = { 400: '400Regular', 600: '600SemiBold', 700: '700Bold' };

/** The font of the services' own web pages. The machine may have none with Thai letters. */
export const fontRoutes = [
  route('GET', '/fonts/:weight', async ({ params }) => {
    const name = FILES[params.weight];
    if (!name) return notFound('font');
    const font = `@expo-google-fonts/noto-sans-thai/${name}/NotoSansThai_${name}.ttf`;
    return file(new Uint8Array(await readFile(require.resolve(font))), 'font/ttf');
  }),
];
