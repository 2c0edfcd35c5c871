import { useEffect, useEffectEvent, useState } from 'react';
import { BackHandler } from 'react-native';
import { addBackHandler, handleBack, takeDepth } from './backHandlers';

let stopListening: (() => void) | undefined;

/** Android asks the latest listener first, so ours is added again with each new handler. */
const listenAnew = () => {
  stopListening?.();
  const subscription = BackHandler.addEventListener('hardwareBackPress', handleBack);
  stopListening = () => subscription.remove();
};

/** Handles the phone's Back button or gesture. The innermost handler is asked first. Return true if it was handled. */
export const useSystemBack = (handler: () => boolean) => {
  const [depth] = useState(takeDepth);
  const handle = useEffectEvent(handler);

  useEffect(() => {
    const remove = addBackHandler({ depth, handle: () => handle() });
    listenAnew();
    return remove;
  }, [depth]);
};
