import { useState } from 'react';
import { later } from './later';
import type { ModalWindowProps } from './modal/ModalWindow';
import { useCountedWindow } from './openWindows';
import { useIsPageInFront } from './useIsPageInFront';

const ModalWindow = later(() => import('./modal/ModalWindow').then((module) => module.ModalWindow));

/**
 * A sheet over the darkened app, for choices, confirmations and short flows. While a link or a notice has opened another
 * page over its own, it steps aside.
 */
export const Modal = (props: ModalWindowProps) => {
  const isInFront = useIsPageInFront();
  const visible = props.visible && isInFront;
  const [isUsed, setUsed] = useState(visible);
  if (visible && !isUsed) setUsed(true);
  useCountedWindow(visible);
  return isUsed && <ModalWindow {...props} visible={visible} />;
};
