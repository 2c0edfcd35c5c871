import type { Page } from 'playwright-core';

/** Deletes the keychain's key: what is stored there can't be read any more. Call it on a page that doesn't run the app. */
export const loseKeychainKey = (page: Page) =>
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

/** From the next start on, the keychain's first reads fail, as on a phone that is busy. */
export const makeKeychainBusy = (page: Page) =>
  page.addInitScript(() => {
    const { subtle } = crypto;
    const decrypt = subtle.decrypt.bind(subtle);
    let failures = 2;
    subtle.decrypt = (...given) => {
      failures -= 1;
      return failures < 0 ? decrypt(...given) : Promise.reject(new Error('The keychain is busy'));
    };
  });
