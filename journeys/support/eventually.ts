import assert from 'node:assert/strict';

/** For what no page shows, such as a call to a service: it may take a moment. */
export const eventually = async (what: string, isSo: () => Promise<boolean>) => {
  for (let turn = 0; turn < 50; turn += 1) {
    if (await isSo()) return;
    await new Promise((done) => setTimeout(done, 100));
  }
  assert.fail(`Never so: ${what}`);
};
