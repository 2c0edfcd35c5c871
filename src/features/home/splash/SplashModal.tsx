/*
 * Shows one prepared splash over the whole screen and closes it in one of two ways. If the
 * countdown ends or the pill is pressed, it closes unfollowed. If a main splash is swiped up or a
 * tool's button is pressed, `follow` opens the target and closes it as followed. Both ways meet in
 * `close`, which lets only the first of them through.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { pushTarget } from '@/catalogue/redirects';
import { Picture } from '@/elements/Picture';
import { Logo } from '@/elements/pictures/Logo';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { Modal } from '@/elements/windows/Modal';
import { reportError } from '@/platform/errorReports/reportError';
import { countShowing } from './frequency';
import { SkipPill } from './SkipPill';
import { SwipePrompt } from './SwipePrompt';
import { SwipeUp } from './SwipeUp';
import type { SplashShowing } from './splashes';
import { ToolSplashFooter } from './ToolSplashFooter';

type SplashProps = {
  showing: SplashShowing;
  onOpen?: () => void;
  /** Called once per showing. `isFollowed`: the user has opened the splash's link. */
  onClose: (isFollowed: boolean) => void;
};

/**
 * Meant for one showing per mount: the count and the closed mark aren't reset when `showing`
 * changes.
 */
const Splash = ({ showing, onOpen, onClose }: SplashProps) => {
  const { splash, kind, key, event } = showing;
  const { top } = useSafeAreaInsets();
  const isInFront = useIsInFront();
  const [isLeaving, setLeaving] = useState(false);
  // A ref changes at once, while state would wait for the next render and let a second call
  // through in between.
  const isClosed = useRef(false);

  // The showing is counted when the splash is on screen, not when it is prepared, so one that is
  // never drawn doesn't use up the daily cap. A failed write is reported and the splash stays.
  useEffect(() => {
    captureAnalyticsEvent(`splash_screen_impression_${event}`);
    countShowing(key).catch(reportError);
    onOpen?.();
  }, []);

  const close = (isFollowed: boolean) => {
    if (isClosed.current) return;
    isClosed.current = true;
    onClose(isFollowed);
  };

  // While the picture slides out, the pill can still be pressed. The splash is then already closed
  // when the slide ends, and the check keeps the target from opening.
  const follow = () => {
    if (isClosed.current) return;
    const { target_type, target_id, link } = splash;
    const isWebPage = target_type === 'WebURL';
    // A web page is opened by its link, any other target by its id.
    pushTarget(isWebPage ? { target_type, link } : { target_type, target_id }, { isWebViewFullScreen: true });
    captureAnalyticsEvent(`splash_screen_cta_${event}`);
    close(true);
  };

  // The countdown runs only while the splash is in front and isn't being swiped away. Otherwise it
  // could end during the slide and close the splash as unfollowed. A timer of 0 seconds is kept,
  // and only a missing one becomes 3.
  const picture = (
    <View style={styles.splash}>
      <Picture source={splash.image_url} fallback={null} priority="high" style={StyleSheet.absoluteFill} />
      <View style={[styles.logo, { top: top + 16 }]}>
        <Logo
          width={moderateScale(102)}
          height={moderateScale(24)}
          color={splash.logo_type === 'light' ? colors.fillLight : undefined}
        />
      </View>
      <SkipPill
        seconds={splash.skip_timer_seconds ?? 3}
        isRunning={isInFront && !isLeaving}
        top={top + 16}
        onSkip={() => close(false)}
      />
      {kind === 'main' ? (
        <SwipePrompt texts={splash.swipe_cta} />
      ) : (
        <ToolSplashFooter splash={splash} onFollow={follow} />
      )}
    </View>
  );
  // A tool's splash has a button for its link, so it gets no swipe.
  if (kind === 'tool') return picture;
  return (
    <SwipeUp onLeave={() => setLeaving(true)} onGone={follow}>
      {picture}
    </SwipeUp>
  );
};

/** A picture that covers the whole screen for some seconds. The phone's back button doesn't close it. */
export const SplashModal = (props: SplashProps) => (
  <Modal visible disabled fillsBottom closable={false} modalControls={WHOLE_SCREEN}>
    <Splash {...props} />
  </Modal>
);

const styles = StyleSheet.create({
  window: { flex: 1, maxHeight: '100%', borderRadius: 0, backgroundColor: 'transparent' },
  splash: { flex: 1, backgroundColor: colors.background },
  logo: { position: 'absolute', left: 19 },
});

/**
 * Has to stand below `styles`, which it reads as the module loads. The modal above reads it only
 * when it is drawn.
 */
const WHOLE_SCREEN = {
  modalProps: { animationType: 'none' as const },
  modalOptionsContainerStyle: styles.window,
};
