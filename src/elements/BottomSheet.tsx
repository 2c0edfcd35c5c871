import { type Ref, useImperativeHandle, useState } from 'react';
import { type SheetProps, SheetWindow } from './sheet/SheetWindow';
import { eachOpening } from './visit/eachOpening';

export type BottomSheetRef = { present: () => void; dismiss: () => void; close: () => void };

type Props = Omit<SheetProps, 'visible' | 'onClose'> & { ref?: Ref<BottomSheetRef> };

const Opening = eachOpening(SheetWindow);

/** A sheet from the bottom edge, drawn only while it is presented. */
export const BottomSheet = ({ ref, ...props }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const present = () => setOpen(true);
  const dismiss = () => setOpen(false);
  useImperativeHandle(ref, () => ({ present, dismiss, close: dismiss }));
  return <Opening {...props} visible={isOpen} onClose={dismiss} />;
};
