import { createContext, type Ref, use, useImperativeHandle, useRef, useState } from 'react';
import { useVisit } from '../visit/VisitProvider';
import { withWindowVisit } from '../visit/withWindowVisit';
import { type SheetProps, SheetWindow } from './SheetWindow';

export type BottomSheetRef = { present: () => void; dismiss: () => void };

type Props = Omit<SheetProps, 'visible' | 'onClose'> & { ref?: Ref<BottomSheetRef> };

type CloseThen = (act: () => unknown) => void;

const CloseThenContext = createContext<CloseThen>((act) => act());

/** Returns a function for the options of a sheet: it closes the sheet, then runs an action on the page below. */
export const useCloseSheetThen = () => use(CloseThenContext);

const Opening = withWindowVisit(SheetWindow);

/** A sheet from the bottom edge, drawn only while it is presented. */
export const BottomSheet = ({ ref, onDismiss, ...props }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const next = useRef<() => unknown>(undefined);
  const around = useVisit();
  const present = () => setOpen(true);
  const dismiss = () => setOpen(false);
  useImperativeHandle(ref, () => ({ present, dismiss }));

  const closeThen: CloseThen = (act) => {
    next.current = act;
    dismiss();
  };
  const finish = () => {
    const act = next.current;
    next.current = undefined;
    onDismiss?.();
    if (act) around.runWhenInFront(act);
  };
  return (
    <CloseThenContext value={closeThen}>
      <Opening {...props} visible={isOpen} onClose={dismiss} onDismiss={finish} />
    </CloseThenContext>
  );
};
