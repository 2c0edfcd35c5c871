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
  /** What the card shows of the screen, if not all of it. */
  picture?: RefObject<ScreenshotViewRef | null>;
  /** What the card's buttons call the screen, if otherwise. */
  buttonsName?: string;
};

/**
 * Goes around all that a screen shows. When the `PostHogScreenShot` in it notices a screenshot, the screen is offered as a
 * card to share.
 */
export const ShareableScreen = ({ children, picture, buttonsName, ...page }: Props) => {
  const { screenName } = page;
  const visit = useVisit();
  const toast = useToast();
  const whole = useRef<ScreenshotViewRef>(null);
  /** As the page was then: another package may stand here by now. Its picture is empty when none could be taken. */
  const [card, setCard] = useState<SharedCard>();
  // From the screenshot to the end of the sheet; a second screenshot comes before the first one's picture is there.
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
        tellPage={(text) => visit.runWhenInFront(() => toast.show(text))}
        onClose={close}
      />
    </ScreenshotContext>
  );
};
