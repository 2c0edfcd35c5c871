import { useState } from 'react';
import { later } from './later';
import type { ModalWindowProps } from './modal/ModalWindow';
import { useCountedWindow } from './openWindows';

const ModalWindow = later(() => import('./modal/ModalWindow').then((module) => module.ModalWindow));

/** A sheet over the darkened app, for choices, confirmations and short flows. */
export const Modal = (props: ModalWindowProps) => {
  const [isUsed, setUsed] = useState(props.visible);
  if (props.visible && !isUsed) setUsed(true);
  useCountedWindow(props.visible);
  return isUsed && <ModalWindow {...props} />;
};
