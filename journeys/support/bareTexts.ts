import type { Page } from 'playwright-core';

/** Runs in the page. A view lays out what is in it as a flexible box, a text doesn't. */
const watch = () => {
  if (window.top !== window) return;
  new MutationObserver((changes) => {
    for (const added of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
      const walker = document.createTreeWalker(added, NodeFilter.SHOW_TEXT);
      do {
        const { nodeType, textContent, parentElement } = walker.currentNode;
        if (nodeType !== Node.TEXT_NODE || !parentElement?.matches('[class^="css-"]')) continue;
        if (getComputedStyle(parentElement).display === 'flex') Reflect.get(window, 'tellBareText')(textContent);
      } while (walker.nextNode());
    }
  }).observe(document, { childList: true, subtree: true });
};

/** What the app writes straight into a view. A browser shows it; on the phone it ends the app. */
export const findBareTexts = async (page: Page) => {
  const found: string[] = [];
  await page.exposeFunction('tellBareText', (text: string) => found.push(text));
  await page.addInitScript(watch);
  return found;
};
