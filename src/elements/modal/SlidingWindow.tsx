import type { ReactNode } from 'react';
import { Modal, type StyleProp, type ViewStyle } from 'react-native';
import { WindowRoot } from '@/platform/gestures/WindowRoot';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { AndroidModalContainer } from '../AndroidModalContainer';
import { fullFlexStyles } from '../fullFlexStyles';
import { useCountedWindow } from '../openWindows';
import { useIsPageInFront } from '../useIsPageInFront';
import { SLIDE_IN } from './useModalFade';

type Props = {
  visible: boolean;
  /** Also for the phone's own way back. */
  onClose: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Slides up over the whole page, and ends above the keyboard. */
export const SlidingWindow = ({ visible, onClose, style, children }: Props) => {
  const isInFront = useIsPageInFront();
  const isShown = visible && isInFront;
  useCountedWindow(isShown);
  return (
    <AndroidModalContainer>
      <Modal
        visible={isShown}
        animationType="slide"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={onClose}
      >
        <WindowRoot standsIn={SLIDE_IN} style={fullFlexStyles.container}>
          <AboveKeyboard style={style}>{children}</AboveKeyboard>
        </WindowRoot>
      </Modal>
    </AndroidModalContainer>
  );
};
