type Injection = {
  style?: string;
  script?: string;
  onText: (text: string) => void;
  handleNavigation: (url: string) => boolean;
};

/**
 * Gives a page of our own origin what a phone's web view gives each page: the injected style and script, the way to speak
 * to the app, and the question before it leaves.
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
  // There are no tabs in the app.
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
