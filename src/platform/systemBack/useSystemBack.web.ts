import { useEffect, useEffectEvent, useState } from 'react';
import { addBackHandler, handleBack, takeDepth } from './backHandlers';

/** An entry of the app's own in the tab's history, for the Back button to take away. */
const arm = () => {
  if (history.state !== 'app') history.pushState('app', '');
};

/** Modals close on Escape by themselves and keep the key; whatever else is open gets it here. */
const onKeyUp = ({ key }: KeyboardEvent) => {
  if (key === 'Escape') handleBack();
};

/** Back is Escape on a page: whatever window is open takes it first. */
const onPopState = () => {
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  arm();
};

let isListening = false;

const listen = () => {
  if (isListening) return;
  isListening = true;
  arm();
  window.addEventListener('keyup', onKeyUp);
  window.addEventListener('popstate', onPopState);
};

/** The browser's Back button and Escape. The innermost handler is asked first; true means that it took it. */
export const useSystemBack = (handler: () => boolean) => {
  const [depth] = useState(takeDepth);
  const handle = useEffectEvent(handler);

  useEffect(() => {
    listen();
    return addBackHandler({ depth, handle: () => handle() });
  }, [depth]);
};
