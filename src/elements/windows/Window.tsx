import { createContext, type ReactNode, use, useEffect, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: All windows of the app are made of this one.
import { Modal, type ModalProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WindowRoot } from '@/platform/gestures/WindowRoot';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { useIsInFront } from '../visit/VisitProvider';
import { useRegisterWindow } from './openWindows';

/** How long the system's own animations take until the window stands. */
const OPENING_MS = { slide: 370, fade: 300, none: 0 };

export const SLIDE_IN_MS = OPENING_MS.slide;

const Standing = createContext(true);

/** A window that lies in this one comes up once the system has this one in its place: it would lie below it. */
const Stand = ({ standsIn, children }: { standsIn: number; children: ReactNode }) => {
  const [isStanding, setStanding] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setStanding(true), standsIn);
    return () => clearTimeout(timer);
  }, [standsIn]);
  return <Standing value={isStanding}>{children}</Standing>;
};

type Props = {
  visible: boolean;
  /** The phone's own way back. */
  onClose: () => void;
  animation?: keyof typeof OPENING_MS;
  /** For a window that moves by itself. */
  openingMs?: number;
  /** Fills the screen under the content, also behind the keyboard. */
  ground?: ReactNode;
  /** Of the area that the content has above the keyboard. */
  style?: StyleProp<ViewStyle>;
  modalProps?: Partial<ModalProps>;
  children: ReactNode;
};

/**
 * Under everything that lies over a page. It is above the keyboard, deaf until it stands, and steps aside while a link or
 * a notice has opened another page over its own.
 */
export const Window = ({
  visible,
  onClose,
  animation = 'slide',
  openingMs = OPENING_MS[animation],
  ground,
  style = styles.whole,
  modalProps,
  children,
}: Props) => {
  const isStandingAround = use(Standing);
  const isShown = useIsInFront() && isStandingAround && visible;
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
      <WindowRoot standsIn={openingMs} style={styles.whole}>
        {ground}
        <AboveKeyboard pointerEvents="box-none" style={style}>
          <Stand standsIn={OPENING_MS[animation]}>{children}</Stand>
        </AboveKeyboard>
      </WindowRoot>
    </Modal>
  );
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
