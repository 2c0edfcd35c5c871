import { type Ref, useImperativeHandle, useState } from 'react';
import { useToast } from '@/elements/useToast';
import { useVisit } from '@/elements/visit/Place';
import { ScreenshotSheet, type ScreenshotSheetProps } from './ScreenshotSheet';

export type ScreenshotShareModalRef = {
  open: () => void;
  /** Silently: nobody is told. */
  close: (options?: { silent?: boolean }) => void;
};

type Props = Omit<ScreenshotSheetProps, 'visible' | 'onClose'> & {
  onOpenModal?: () => void;
  onCloseModal?: () => void;
  ref?: Ref<ScreenshotShareModalRef>;
};

/** Shows the picture of a screen as a card, to be saved or shared. */
export const ScreenshotShareModal = ({ onOpenModal, onCloseModal, ref, ...sheet }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const page = useVisit();
  const toast = useToast();

  const open = () => {
    setOpen(true);
    onOpenModal?.();
  };
  const close = ({ silent = false } = {}) => {
    setOpen(false);
    if (!silent) onCloseModal?.();
  };
  useImperativeHandle(ref, () => ({ open, close }));

  return (
    <ScreenshotSheet
      {...sheet}
      visible={isOpen}
      tellPage={(text) => page.goOn(() => toast.show(text))}
      onClose={() => close()}
    />
  );
};
