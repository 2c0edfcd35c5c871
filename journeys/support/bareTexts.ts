import type { Page } from 'playwright-core';

/** Runs in the page. react-native-web gives each view `display: flex`, but not the texts. */
const watch = () => {
  if (window.top !== window) return;
  new MutationObserver((changes) => {
    for (const added of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
      const walker = document.createTreeWalker(added, NodeFilter.SHOW_TEXT);
      do {
        const { nodeType, textContent, parentElement } = walker.currentNode;
        if (nodeType !== Node.TEXT_NODE || !parentElement?.matches('[class^="css-"]')) continue;
        if (getComputedStyle(parentElement).display === 'flex') Reflect.get(window, 'reportBareText')(textContent);
      } while (walker.nextNode());
    }
  }).observe(document, { childList: true, subtree: true });
};

/** Collects texts that the app renders outside of `<Text>`. A browser shows them, but a phone ends the app. */
export const findBareTexts = async (page: Page) => {
  const found: string[] = [];
  await page.exposeFunction('reportBareText', (text: string) => found.push(text));
  await page.addInitScript(watch);
  return found;
};
