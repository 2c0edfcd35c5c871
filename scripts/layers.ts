import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';
import { textProblems } from './textProblems';

/**
 * Which folders of `src` may import which: a file may import from its own line and from those above it, types included.
 * Features and mini-apps never import each other.
 */
const LAYERS = [
  ['platform', 'assets'],
  ['base'],
  ['api'],
  ['events', 'contact'],
  ['elements'],
  ['entries'],
  ['catalogue'],
  ['device'],
  ['mini-app-shared'],
  ['features', 'mini-apps'],
  ['app', 'kit'],
];

const FEATURES = LAYERS.findIndex((layer) => layer.includes('features'));

const lineOf = (path: string) =>
  path === 'index.ts' ? LAYERS.length - 1 : LAYERS.findIndex((layer) => layer.includes(path.split('/')[1] ?? ''));

const featureOf = (path: string) => /^src\/(features|mini-apps)\/[^/]+/.exec(path)?.[0];

const IMPORT = /(?:from|import|require)\s*\(?\s*['"]([^'"]+)['"]/g;

const importsOf = (file: string) =>
  [...readFileSync(file, 'utf8').matchAll(IMPORT)].flatMap(([, source = '']) => {
    if (source.startsWith('@/')) return [source.replace('@/', 'src/')];
    return source.startsWith('.') ? [normalize(join(dirname(file), source))] : [];
  });

const files = execFileSync('git', ['ls-files', '-co', '--exclude-standard', 'src', 'index.ts'], { encoding: 'utf8' })
  .split('\n')
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file) && existsSync(file));

const foreignImports = files.flatMap((file) =>
  importsOf(file).flatMap((target) => {
    const [from, to] = [lineOf(file), lineOf(target)];
    if (to < 0) return [`${file}: ${target} is in none of the folders listed in scripts/layers.ts`];
    const foreign = featureOf(target);
    // `app` and `kit` may import every feature. A feature may only import itself.
    if (from <= FEATURES && foreign && foreign !== featureOf(file))
      return [`${file}: may not import the feature ${target}`];
    return to > from
      ? [`${file}: may not import ${target}, which comes later in the list: see "Folders" in ARCHITECTURE.md`]
      : [];
  }),
);

/** /kit must show every component of the design system, by itself or as a part of another. */
const shown = new Set(files.filter((file) => file.startsWith('src/kit/')));
for (const file of shown) {
  for (const target of importsOf(file).flatMap((path) => [`${path}.ts`, `${path}.tsx`])) {
    if (files.includes(target)) shown.add(target);
  }
}
const hiddenElements = files
  .filter((file) => /^src\/elements\/(.+\/)?[A-Z]\w+\.tsx$/.test(file) && !shown.has(file))
  .map((file) => `${file}: /kit doesn't show it: add it to src/kit/sections`);

const problems = [...foreignImports, ...hiddenElements, ...textProblems(files)];
if (problems.length > 0) {
  console.error(problems.join('\n'));
  process.exit(1);
}
