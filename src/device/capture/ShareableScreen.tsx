import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useToast } from '@/elements/toast/useToast';
import { useVisit } from '@/elements/visit/VisitProvider';
import { deleteSoon } from '@/platform/files/withTempFile';
import { ScreenshotContext } from './ScreenshotContext';
import { ScreenshotShareModal, type SharedCard } from './ScreenshotShareModal';
import { ScreenshotView, type ScreenshotViewRef } from './ScreenshotView';

type Props = Omit<SharedCard, 'image'> & {
  children: ReactNode;
  /** The part of the screen that the card shows, if not the whole screen. */
  picture?: RefObject<ScreenshotViewRef | null>;
  /** The screen's name in the events of the card's buttons, if it is another one. */
  buttonsName?: string;
};

/**
 * Wraps the whole content of a screen. When the `PostHogScreenShot` inside notices a screenshot, the screen is offered as a
 * card to share.
 */
export const ShareableScreen = ({ children, picture, buttonsName, ...page }: Props) => {
  const { screenName } = page;
  const visit = useVisit();
  const toast = useToast();
  const whole = useRef<ScreenshotViewRef>(null);
  /** The page as it was at the screenshot: it may show something else by now. `image` is empty if the capture failed. */
  const [card, setCard] = useState<SharedCard>();
  // True from the screenshot until the sheet closes. A second screenshot may come before the first card is ready.
  const isTaken = useRef(false);

  const trackModal = (event: 'open' | 'close') =>
    captureAnalyticsEvent(`user_screenshot_modal_${event}`, { screen_name: screenName });

  const close = () => {
    isTaken.current = false;
    if (card?.image) deleteSoon(card.image);
    setCard(undefined);
    trackModal('close');
  };

  const offer = async () => {
    if (isTaken.current) return;
    isTaken.current = true;
    const image = (await (picture ?? whole).current?.capture()) ?? '';
    setCard({ ...page, name: page.name ?? screenName, screenName: buttonsName ?? screenName, image });
    trackModal('open');
  };

  return (
    <ScreenshotContext value={offer}>
      <ScreenshotView ref={whole}>{children}</ScreenshotView>
      <ScreenshotShareModal
        {...(card ? { ...card, visible: true } : { visible: false })}
        showPageToast={(text) => visit.runWhenInFront(() => toast.show(text))}
        onClose={close}
      />
    </ScreenshotContext>
  );
};
