import { readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';

/**
 * What is loaded when. The browser's first download holds the shell and the home, and no library that their first
 * picture can do without. A text is there for a page only if the page, or the start, imports the file that holds it;
 * of one that two files hold, the page would show whichever came last.
 */

const NOT_AT_START =
  /^(src\/(kit|mini-apps|features\/(?!home\/))|zod$|leaflet$|html2canvas|react-native-(reanimated|worklets|gesture-handler|keyboard-controller|render-html))/;

const TYPES = /(?:import|export) type [^;]*;|typeof import\([^)]*\)/g;
const AT_ONCE = /(?:from\s*|import\s*|require\()['"]([^'"]+)['"]/g;
const LATER = /import\(\s*['"]([^'"]+)['"]/g;
const TEXT = /^ {2}'([^'\n]+)': /gm;
const NAME = /['"]([a-z_]\w*(?:\.\w+)+)['"]/g;

const findAll = (pattern: RegExp, code: string) => [...code.matchAll(pattern)].map(([, found = '']) => found);

export const loadingProblems = (files: string[]): string[] => {
  const known = new Set(files);

  /** The file that the browser build takes, or the package's name. */
  const resolve = (from: string, source: string) => {
    if (!/^(\.|@\/)/.test(source)) return source;
    const path = source.startsWith('@/') ? source.replace('@/', 'src/') : normalize(join(dirname(from), source));
    return (
      ['.web.tsx', '.web.ts', '.tsx', '.ts'].map((ending) => path + ending).find((file) => known.has(file)) ?? path
    );
  };

  const modules = new Map(
    files.map((file) => {
      const code = readFileSync(file, 'utf8').replace(TYPES, '');
      const follow = (pattern: RegExp) => findAll(pattern, code).map((source) => resolve(file, source));
      const texts = code.includes('addTexts(') ? findAll(TEXT, code) : [];
      return [file, { atOnce: follow(AT_ONCE), later: follow(LATER), texts, names: findAll(NAME, code) }];
    }),
  );

  /** All that is loaded with a file, each with the file that asked for it first. */
  const loadedWith = (start: string) => {
    const askers = new Map([[start, '']]);
    for (const [file] of askers) {
      for (const next of modules.get(file)?.atOnce ?? []) if (!askers.has(next)) askers.set(next, file);
    }
    return askers;
  };

  const atStart = loadedWith('index.ts');
  const wayTo = (file: string): string => {
    const asker = atStart.get(file);
    return asker ? `${wayTo(asker)} > ${file}` : file;
  };
  const tooEarly = [...atStart]
    .filter(([file, asker]) => NOT_AT_START.test(file) && !NOT_AT_START.test(asker))
    .map(([file]) => `Too much for the first download, use import() or later(): ${wayTo(file)}`);

  const homeOf = new Map<string, string>();
  const writtenTwice: string[] = [];
  for (const [file, { texts }] of modules) {
    for (const text of texts) {
      const home = homeOf.get(text);
      if (home) writtenTwice.push(`The text "${text}" is written twice: ${home} and ${file}`);
      else homeOf.set(text, file);
    }
  }

  const pages = new Set(['index.ts', ...[...modules.values()].flatMap(({ later }) => later)]);
  const textless = [...pages].flatMap((page) => {
    const loaded = loadedWith(page);
    return [...loaded.keys()].flatMap((file) =>
      (modules.get(file)?.names ?? []).flatMap((name) => {
        const home = homeOf.get(name);
        return home && home !== file && !loaded.has(home) && !atStart.has(home)
          ? [`${file}: must import ${home}, which has its text "${name}"`]
          : [];
      }),
    );
  });

  return [...tooEarly, ...writtenTwice, ...new Set(textless)];
};
