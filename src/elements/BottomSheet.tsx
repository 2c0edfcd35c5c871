import { useImperativeHandle, useRef, useState } from 'react';
import { later } from './later';
import type { BottomSheetProps, BottomSheetRef } from './sheet/SheetWindow';

export type { BottomSheetRef } from './sheet/SheetWindow';

const SheetWindow = later(() => import('./sheet/SheetWindow').then((module) => module.SheetWindow));

/** A sheet from the bottom edge, drawn only while it is presented. */
export const BottomSheet = ({ ref, ...props }: BottomSheetProps) => {
  const [isUsed, setUsed] = useState(false);
  const sheet = useRef<BottomSheetRef>(null);

  const present = () => (sheet.current ? sheet.current.present() : setUsed(true));
  const dismiss = () => (sheet.current ? sheet.current.dismiss() : setUsed(false));

  useImperativeHandle(ref, () => ({ present, dismiss, close: dismiss }));

  return isUsed && <SheetWindow ref={sheet} {...props} />;
};
