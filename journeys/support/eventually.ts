import assert from 'node:assert/strict';

/** As long as a page's own texts are waited for: the machine may be busy. */
const TIMEOUT_MS = 30_000;

/** For what no page shows, such as a call to a service: it may take a moment. */
export const eventually = async (what: string, isSo: () => Promise<boolean>) => {
  const end = Date.now() + TIMEOUT_MS;
  while (Date.now() < end) {
    if (await isSo()) return;
    await new Promise((done) => setTimeout(done, 100));
  }
  assert.fail(`Never so: ${what}`);
};
