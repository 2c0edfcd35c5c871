import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';
import { loadingProblems } from './loading';

/**
 * Who may import whom. A file may import from its own line and the lines above it; features and mini-apps never import
 * one another. The first pattern that fits a path decides.
 */
const LINES: RegExp[][] = [
  [/^src\/platform\//, /^src\/assets\//],
  [/^src\/app\/(config|texts|flags|routes|analytics)\b/],
  [/^src\/api\//],
  [/^src\/app\/(events|contact)\//],
  [/^src\/elements\//],
  [/^src\/app\/entries\//],
  [/^src\/catalogue\//],
  [/^src\/device\//],
  [/^src\/(features|mini-apps)\//],
  [/^src\/(app|kit)\//, /^index\.ts$/],
];

const lineOf = (path: string) => LINES.findIndex((patterns) => patterns.some((pattern) => pattern.test(path)));

const featureOf = (path: string) => /^src\/(features|mini-apps)\/[^/]+/.exec(path)?.[0];

const IMPORT = /(?:from|import|require)\s*\(?\s*['"]([^'"]+)['"]/g;

const importsOf = (file: string) =>
  [...readFileSync(file, 'utf8').matchAll(IMPORT)].flatMap(([, source = '']) => {
    if (source.startsWith('@/')) return [source.replace('@/', 'src/')];
    return source.startsWith('.') ? [normalize(join(dirname(file), source))] : [];
  });

const files = execFileSync('git', ['ls-files', '-co', '--exclude-standard', 'src', 'index.ts'], { encoding: 'utf8' })
  .split('\n')
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file));

const foreignImports = files.flatMap((file) =>
  importsOf(file).flatMap((target) => {
    const [from, to] = [lineOf(file), lineOf(target)];
    if (to < 0) return [`${file}: ${target} is in no room`];
    const foreign = featureOf(target);
    // The shell above opens every feature; a feature only itself.
    if (from <= 8 && foreign && foreign !== featureOf(file)) return [`${file}: may not import the feature ${target}`];
    return to > from ? [`${file}: may not import ${target}, a later room`] : [];
  }),
);

const problems = [...foreignImports, ...loadingProblems(files)];
if (problems.length > 0) {
  console.error(problems.join('\n'));
  process.exit(1);
}
