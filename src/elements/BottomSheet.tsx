import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { later } from './later';
import { countWindow } from './openWindows';
import type { BottomSheetProps, BottomSheetRef } from './sheet/SheetWindow';

export type { BottomSheetRef } from './sheet/SheetWindow';

const SheetWindow = later(() => import('./sheet/SheetWindow').then((module) => module.SheetWindow));

/** A sheet from the bottom edge, drawn only while it is presented. */
export const BottomSheet = ({ ref, ...props }: BottomSheetProps) => {
  const [isUsed, setUsed] = useState(false);
  const sheet = useRef<BottomSheetRef>(null);

  const uncount = useRef(() => {});
  useEffect(() => () => uncount.current(), []);

  const present = () => {
    uncount.current();
    uncount.current = countWindow();
    if (sheet.current) sheet.current.present();
    else setUsed(true);
  };
  const finish = () => {
    uncount.current();
    props.onDismiss?.();
  };
  const dismiss = () => {
    if (sheet.current) return sheet.current.dismiss();
    // Its code is still on the way.
    uncount.current();
    setUsed(false);
  };

  useImperativeHandle(ref, () => ({ present, dismiss, close: dismiss }));

  return isUsed && <SheetWindow ref={sheet} {...props} onDismiss={finish} />;
};
