import { type Ref, useImperativeHandle, useState } from 'react';
import { later } from '@/elements/later';
import type { ScreenshotSheetProps } from './ScreenshotSheet';

export type ScreenshotShareModalRef = {
  open: () => void;
  /** Silently: nobody is told. */
  close: (options?: { silent?: boolean }) => void;
};

type Props = Omit<ScreenshotSheetProps, 'isOpen' | 'close'> & {
  onOpenModal?: () => void;
  onCloseModal?: () => void;
  ref?: Ref<ScreenshotShareModalRef>;
};

const ScreenshotSheet = later(() => import('./ScreenshotSheet').then((module) => module.ScreenshotSheet));

/** Shows the picture of a screen as a card, to be saved or shared. */
export const ScreenshotShareModal = ({ onOpenModal, onCloseModal, ref, ...sheet }: Props) => {
  const [isUsed, setUsed] = useState(false);
  const [isOpen, setOpen] = useState(false);

  const open = () => {
    setUsed(true);
    setOpen(true);
    onOpenModal?.();
  };
  const close = ({ silent = false } = {}) => {
    setOpen(false);
    if (!silent) onCloseModal?.();
  };
  useImperativeHandle(ref, () => ({ open, close }));

  return isUsed && <ScreenshotSheet {...sheet} isOpen={isOpen} close={() => close()} />;
};
