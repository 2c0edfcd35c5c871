import { readFileSync } from 'node:fs';

/** This file loads all texts. Those of a file that it doesn't import compile, but are never shown. */
const LIST = 'src/app/texts.ts';

/** Finds text files that are never loaded, and keys that exist in two files. */
export const textProblems = (files: string[]): string[] => {
  const listed = readFileSync(LIST, 'utf8');
  const homes = new Map<string, string>();
  return files.flatMap((file) => {
    const code = readFileSync(file, 'utf8');
    if (!/^(const texts = )?add(Texts|Section)\(/m.test(code)) return [];
    const missing = listed.includes(`'${file.replace('src/', '@/').replace('.ts', '')}'`)
      ? []
      : [`${LIST}: import ${file} here, or its texts are never shown`];
    const [, section = ''] = /^const texts = addSection\('(\w+)', /m.exec(code) ?? [];
    const twice = [...code.matchAll(/^ {2}'?([\w.-]+)'?: /gm)].flatMap(([, name = '']) => {
      const key = section ? `${section}.${name}` : name;
      const home = homes.get(key);
      homes.set(key, file);
      return home ? [`The text "${key}" is written twice: ${home} and ${file}`] : [];
    });
    return [...missing, ...twice];
  });
};
