import { createContext, type ReactNode, use, useEffect, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: This is the one place that wraps it.
import { Modal, type ModalProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WindowRoot } from '@/platform/gestures/WindowRoot';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { useIsInFront } from '../visit/VisitProvider';
import { useRegisterWindow } from './openWindows';

/** Duration of the system's opening animations, in milliseconds. */
const OPENING_MS = { slide: 370, fade: 300, none: 0 };

export const SLIDE_IN_MS = OPENING_MS.slide;

const ParentOpenContext = createContext(true);

/** Delays the windows inside this one until it is open, or the system would put them below it. */
const DelayInnerWindows = ({ openingMs, children }: { openingMs: number; children: ReactNode }) => {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOpen(true), openingMs);
    return () => clearTimeout(timer);
  }, [openingMs]);
  return <ParentOpenContext value={isOpen}>{children}</ParentOpenContext>;
};

type Props = {
  visible: boolean;
  /** Called by the phone's Back button. */
  onClose: () => void;
  animation?: keyof typeof OPENING_MS;
  /** Needed if the window has an opening animation of its own. */
  openingMs?: number;
  /** Fills the screen under the content, also behind the keyboard. */
  backdrop?: ReactNode;
  /** Style of the area above the keyboard, where the content is. */
  style?: StyleProp<ViewStyle>;
  modalProps?: Partial<ModalProps>;
  children: ReactNode;
};

/**
 * The base of all windows over a page. It stays above the keyboard, ignores presses until it is open, and hides while another
 * page covers its own, opened by a link or a notification. For which window to use, see `WINDOWS` in
 * `src/kit/sections/ModalsSection.tsx`.
 */
export const Window = ({
  visible,
  onClose,
  animation = 'slide',
  openingMs = OPENING_MS[animation],
  backdrop,
  style = styles.whole,
  modalProps,
  children,
}: Props) => {
  const isParentOpen = use(ParentOpenContext);
  const isShown = useIsInFront() && isParentOpen && visible;
  useRegisterWindow(isShown);
  return (
    <Modal
      visible={isShown}
      transparent
      animationType={animation}
      statusBarTranslucent
      navigationBarTranslucent
      hardwareAccelerated
      onRequestClose={onClose}
      {...modalProps}
    >
      <WindowRoot openingMs={openingMs} style={styles.whole}>
        {backdrop}
        <AboveKeyboard pointerEvents="box-none" style={style}>
          <DelayInnerWindows openingMs={OPENING_MS[animation]}>{children}</DelayInnerWindows>
        </AboveKeyboard>
      </WindowRoot>
    </Modal>
  );
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
