import { type ReactNode, type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useToast } from '@/elements/useToast';
import { useVisit } from '@/elements/visit/Place';
import { deleteSoon } from '@/platform/files/lendFile';
import { ScreenshotContext } from './ScreenshotContext';
import { ScreenshotSheet, type SharedCard } from './ScreenshotSheet';
import { ScreenshotView, type ScreenshotViewRef } from './ScreenshotView';

export type ShareableScreenRef = {
  /** Takes the share sheet away together with something else over the screen. */
  closeSheet: () => void;
};

type Props = Omit<SharedCard, 'image'> & {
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
  const page = useVisit();
  const toast = useToast();
  const whole = useRef<ScreenshotViewRef>(null);
  /** The sheet shows it; without one it is closed. Empty when none could be taken. */
  const [image, setImage] = useState<string>();
  // From the screenshot to the end of the sheet; a second screenshot comes before the first one's picture is there.
  const isTaken = useRef(false);

  const tell = (event: 'open' | 'close') =>
    captureAnalyticsEvent(`user_screenshot_modal_${event}`, { screen_name: screenName });

  const forget = () => {
    isTaken.current = false;
    if (image) deleteSoon(image);
    setImage(undefined);
  };
  useImperativeHandle(ref, () => ({ closeSheet: forget }));

  const offer = async () => {
    if (isTaken.current) return;
    isTaken.current = true;
    const taken = (await (picture ?? whole).current?.capture()) ?? '';
    if (isTaken.current) {
      setImage(taken);
      tell('open');
    } else if (taken) deleteSoon(taken);
  };

  return (
    <ScreenshotContext value={offer}>
      <ScreenshotView ref={whole}>{children}</ScreenshotView>
      <ScreenshotSheet
        {...card}
        visible={image !== undefined}
        image={image ?? ''}
        name={name}
        screenName={screenName}
        tellPage={(text) => page.goOn(() => toast.show(text))}
        onClose={() => {
          forget();
          tell('close');
        }}
      />
    </ScreenshotContext>
  );
};
