import assert from 'node:assert/strict';

/** The same timeout as for texts on a page: the machine may be busy. */
const TIMEOUT_MS = 30_000;

/** Waits for something that no page shows, such as a request to a service. */
export const eventually = async (description: string, condition: () => Promise<boolean>) => {
  const end = Date.now() + TIMEOUT_MS;
  while (Date.now() < end) {
    if (await condition()) return;
    await new Promise((done) => setTimeout(done, 100));
  }
  assert.fail(`Timed out, still not true: ${description}`);
};
