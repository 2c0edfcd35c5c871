type Injection = {
  style?: string;
  script?: string;
  onText: (text: string) => void;
  handleNavigation: (url: string) => boolean;
};

/**
 * Gives a page of our own origin what a phone's web view gives to every page: the style and script to inject, a way to send
 * messages to the app, and a check before each navigation.
 */
export const injectIntoPage = (
  page: Window & typeof globalThis,
  { style, script, onText, handleNavigation }: Injection,
) => {
  const { document, navigation } = page;
  Object.assign(page, { ReactNativeWebView: { postMessage: (text: unknown) => onText(String(text)) } });

  navigation?.addEventListener('navigate', (event) => {
    if (!event.hashChange && !handleNavigation(event.destination.url)) event.preventDefault();
  });
  // Links must not open a new tab, as the app has none.
  const stayHere = ({ target }: Event) => {
    if (target instanceof page.Element) target.closest('a[target]')?.removeAttribute('target');
  };
  document.addEventListener('click', stayHere, true);

  const add = (name: 'style' | 'script', content: string | undefined) => {
    if (!content) return;
    const element = document.createElement(name);
    element.textContent = content;
    document.head.append(element);
  };
  add('style', style);
  add('script', script);
};
