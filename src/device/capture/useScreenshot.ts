import { type RefObject, useRef, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { deleteSoon } from '@/platform/files/lendFile';
import type { ScreenshotShareModalRef } from './ScreenshotShareModal';
import type { ScreenshotViewRef } from './ScreenshotView';

type Screen = {
  screenName: string;
  screenshotViewRef: RefObject<ScreenshotViewRef | null>;
  screenshotRef: RefObject<ScreenshotShareModalRef | null>;
};

/** The picture reaches the sheet before it opens. */
const PAUSE = 100;

/** Turns a screenshot of a screen into a picture on its share sheet. */
export const useScreenshot = ({ screenName, screenshotViewRef, screenshotRef }: Screen) => {
  const [screenshotImage, setImage] = useState('');
  // From the screenshot to the end of the sheet; a second screenshot comes before the first one's picture is there.
  const isTaken = useRef(false);

  const forget = () => {
    isTaken.current = false;
    if (screenshotImage) deleteSoon(screenshotImage);
    setImage('');
  };

  return {
    screenshotImage,
    handleScreenShot: async () => {
      if (isTaken.current) return;
      isTaken.current = true;
      setImage((await screenshotViewRef.current?.capture()) ?? '');
      await new Promise((done) => setTimeout(done, PAUSE));
      // Its picture may have been forgotten meanwhile.
      if (isTaken.current) screenshotRef.current?.open();
    },
    handleScreenShotModalOpen: () => {
      captureAnalyticsEvent('user_screenshot_modal_open', { screen_name: screenName });
    },
    handleScreenShotModalClose: () => {
      forget();
      captureAnalyticsEvent('user_screenshot_modal_close', { screen_name: screenName });
    },
    /** For when something else over the screen closes. */
    handleScreenShotModalWithoutEventClose: () => {
      forget();
      screenshotRef.current?.close({ silent: true });
    },
  };
};
