const naming = require('@expo/metro-config/build/serializer/computeChunkFilenames');
const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');

/**
 * Cuts the browser build into files. The bundler would put all that two pages share into one file and load it before
 * the first page; here it stays out of the first download, however many pages there are. What several pages share
 * becomes a file of its own when it is large and is copied into each page's file when it is small: a module that is
 * there already is not defined a second time. An `import()` then asks for several files, the page's own last
 * (src/platform/browser/loadFiles.ts). The phone's bundle is one file and passes through as it is.
 */

/** In characters, before compression. */
const LARGE = 20_000;

const AT_ONCE = [null, undefined];
const LATER = ['async', 'maybeSync', 'prefetch', 'weak'];

const sizeOf = (modules) =>
  modules.flatMap(({ output }) => output).reduce((size, { data }) => size + data.code.length, 0);

const cut = (chunks, chunkOf) => {
  const entry = [...chunks].find(({ isEntry, isAsync }) => isEntry && !isAsync);
  const { graph, options } = entry;

  const importsOf = (module, when) =>
    [...module.dependencies.values()]
      .filter(({ data }) => when.includes(data.data.asyncType))
      .map(({ absolutePath }) => graph.dependencies.get(absolutePath))
      .filter((imported) => imported && !entry.deps.has(imported));

  const collect = (module, found = new Set()) => {
    if (found.has(module)) return found;
    found.add(module);
    for (const imported of importsOf(module, AT_ONCE)) collect(imported, found);
    return found;
  };

  // A page is whatever an `import()` names; with it, all that it needs beyond the first download.
  const pages = new Map();
  for (const { deps } of chunks) {
    for (const module of deps) for (const page of importsOf(module, LATER)) pages.set(page, collect(page));
  }

  const groups = new Map();
  for (const module of new Set([...pages.values()].flatMap((needed) => [...needed]))) {
    const users = [...pages.keys()].filter((page) => pages.get(page).has(module));
    // A page itself stands only in files that run last: once it can be started, all that it needs is there.
    if (users.length === 1 || pages.has(module)) continue;
    const name = users.map(({ path }) => path).join();
    groups.set(name, [...(groups.get(name) ?? []), module]);
  }

  for (const chunk of chunks) {
    // The module system itself, if it has a file of its own, stays too.
    if (chunk === entry || chunk.preModules.size > 0) continue;
    chunks.delete(chunk);
    entry.requiredChunks.delete(chunk);
  }

  const shared = [...groups.values()]
    .filter((modules) => sizeOf(modules) >= LARGE)
    .map((modules) => new Chunk('/shared.js', new Set(modules), graph, options, true));
  for (const chunk of shared) chunks.add(chunk);

  return [...pages].map(([page, needed]) => {
    const before = shared.filter(({ deps }) => [...deps].every((module) => needed.has(module)));
    const own = new Chunk(page.path, new Set([page]), graph, options, true);
    for (const module of needed) if (!before.some(({ deps }) => deps.has(module))) own.deps.add(module);
    chunks.add(own);
    chunkOf.set(page.path, own);
    return { path: page.path, own, before };
  });
};

const { precomputeChunkFilenames } = naming;

// Before it writes the files the bundler names them: the moment to cut anew.
naming.precomputeChunkFilenames = (given) => {
  const { chunks, chunksByPath } = given;
  const pages = cut(chunks, chunksByPath);
  // A file's name changes with all that it leads to.
  for (const { own, before } of pages) for (const chunk of before) own.getAsyncChunkTargets(chunksByPath).add(chunk);

  const names = precomputeChunkFilenames(given);
  for (const { path, own, before } of pages) {
    const files = { isAsync: true };
    names.set(files, [...before, own].map((chunk) => names.get(chunk)).join(' /'));
    chunksByPath.set(path, files);
  }
  return names;
};
