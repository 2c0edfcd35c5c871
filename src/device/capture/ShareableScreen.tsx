import { type ReactNode, type Ref, type RefObject, useImperativeHandle, useRef } from 'react';
import { ScreenshotContext } from './ScreenshotContext';
import { ScreenshotShareModal, type ScreenshotShareModalRef } from './ScreenshotShareModal';
import type { ScreenshotSheetProps } from './ScreenshotSheet';
import { ScreenshotView, type ScreenshotViewRef } from './ScreenshotView';
import { useScreenshot } from './useScreenshot';

export type ShareableScreenRef = {
  /** Takes the share sheet away together with something else over the screen. */
  closeSheet: () => void;
};

type Props = Omit<ScreenshotSheetProps, 'visible' | 'onClose' | 'image'> & {
  children: ReactNode;
  /** What the card shows of the screen, if not all of it. */
  picture?: RefObject<ScreenshotViewRef | null>;
  ref?: Ref<ShareableScreenRef>;
};

/**
 * Goes around all that a screen shows. When the `PostHogScreenShot` in it notices a screenshot, the screen is offered as a
 * card to share.
 */
export const ShareableScreen = ({ children, screenName, name = screenName, picture, ref, ...card }: Props) => {
  const whole = useRef<ScreenshotViewRef>(null);
  const screenshotRef = useRef<ScreenshotShareModalRef>(null);
  const screenshot = useScreenshot({ screenName, screenshotViewRef: picture ?? whole, screenshotRef });
  useImperativeHandle(ref, () => ({ closeSheet: screenshot.handleScreenShotModalWithoutEventClose }));

  return (
    <ScreenshotContext value={screenshot.handleScreenShot}>
      <ScreenshotView ref={whole}>{children}</ScreenshotView>
      <ScreenshotShareModal
        {...card}
        ref={screenshotRef}
        image={screenshot.screenshotImage}
        name={name}
        screenName={screenName}
        onOpenModal={screenshot.handleScreenShotModalOpen}
        onCloseModal={screenshot.handleScreenShotModalClose}
      />
    </ScreenshotContext>
  );
};
