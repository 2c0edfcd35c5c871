import { useEffect, useEffectEvent, useState } from 'react';
import { BackHandler } from 'react-native';
import { addBackHandler, handleBack, takeDepth } from './backHandlers';

let stopListening: (() => void) | undefined;

/** The system asks its latest listener first: with each new handler ours is the latest again. */
const listenAnew = () => {
  stopListening?.();
  const subscription = BackHandler.addEventListener('hardwareBackPress', handleBack);
  stopListening = () => subscription.remove();
};

/** The phone's back button or gesture. The innermost handler is asked first; true means that it took it. */
export const useSystemBack = (handler: () => boolean) => {
  const [depth] = useState(takeDepth);
  const handle = useEffectEvent(handler);

  useEffect(() => {
    const remove = addBackHandler({ depth, handle: () => handle() });
    listenAnew();
    return remove;
  }, [depth]);
};
