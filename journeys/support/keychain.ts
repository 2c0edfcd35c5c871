import type { Page } from 'playwright-core';

/** The phone loses the key of its keychain: what is kept there can't be read any more. On a page without the app. */
export const loseKey = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((done, fail) => {
        const request = indexedDB.open('keychain');
        request.onerror = () => fail(request.error);
        request.onsuccess = () => {
          const change = request.result.transaction('keychain', 'readwrite');
          change.objectStore('keychain').delete('key');
          change.oncomplete = () => {
            request.result.close();
            done();
          };
        };
      }),
  );
