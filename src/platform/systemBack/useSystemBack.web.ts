import { useEffect, useEffectEvent, useState } from 'react';
import { addBackHandler, handleBack, takeDepth } from './backHandlers';

/** Adds an entry to the tab's history, so that the Back button doesn't leave the app. */
const arm = () => {
  if (history.state !== 'app') history.pushState('app', '');
};

/** Modals handle Escape themselves, and stop the event. Anything else gets it here. */
const onKeyUp = ({ key }: KeyboardEvent) => {
  if (key === 'Escape') handleBack();
};

/** Turns Back into Escape, so that an open window gets it first. */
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

/** Handles the browser's Back button and Escape. The innermost handler is asked first. Return true if it was handled. */
export const useSystemBack = (handler: () => boolean) => {
  const [depth] = useState(takeDepth);
  const handle = useEffectEvent(handler);

  useEffect(() => {
    listen();
    return addBackHandler({ depth, handle: () => handle() });
  }, [depth]);
};
