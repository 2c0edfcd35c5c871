import type { Page } from 'playwright-core';

/** The phone loses the key of its keychain: what is kept there can't be read any more. On a page without the app. */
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

/** From its next start on, the phone's keychain fails before it works. */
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
