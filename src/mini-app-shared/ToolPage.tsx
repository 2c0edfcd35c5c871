import type { ReactNode, RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { useMiniAppPageTrigger, useOneSignalPageTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import type { ScreenshotViewRef } from '@/device/capture/ScreenshotView';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { Loader } from '@/elements/Loader';
import { PrivatePicturesContext } from '@/elements/pictures/pictureCache';
import { ExpiredSessionGate } from '@/entries/members/ExpiredSessionGate';
import { MemberPage } from '@/entries/members/MemberPage';
import { useHealthUser } from './healthUser';
import { type Tool, toolAnalyticsNames } from './toolAnalyticsNames';

/** On these tools' cards, half of the system's bar at the bottom is cut off. */
const TRIMMED: Tool[] = ['calorie_tracker', 'spiritual_wellness', 'face_skin_scanner'];

type Props = {
  tool: Tool;
  /** The name of a page other than the tool's home, such as "settings". */
  page?: string;
  /**
   * A function draws the page for one user, once their id is known. The page is drawn anew for the next user: neither its state
   * nor a pending response outlives a sign-in or a sign-out. After an expired session it waits for its member.
   */
  children: ReactNode | ((userId: string) => ReactNode);
  /** If false, screenshots are only reported, and not offered as a card. */
  isShareable?: boolean;
  /** The part of the page that the card shows, if not the whole page. */
  picture?: RefObject<ScreenshotViewRef | null>;
};

/** Wraps every page of a health tool: reports it to analytics, and offers screenshots of it as a card to share. */
export const ToolPage = ({ tool, page, children, isShareable = true, picture }: Props) => {
  const { i18n } = useI18n();
  const userId = useHealthUser();
  const names = toolAnalyticsNames(tool, page);
  useScreenEvent(names.event);
  useOneSignalPageTrigger(names.page);
  useMiniAppPageTrigger(names.app, page);

  const draw = (content: ReactNode) => (
    <ShareableScreen
      picture={picture}
      screenName={names.card}
      buttonsName={names.buttons}
      // Also the name of the shared file. The baby generator has its own.
      name={page === 'baby_generator' ? names.card : tool}
      code={names.code}
      title={i18n.t(`texts.share_${tool}_promo_text`)}
      variant="mini_app"
      useImageTrim="half"
      useFooterTrim={TRIMMED.includes(tool) ? 'half' : 'none'}
    >
      <PrivatePicturesContext value>{content}</PrivatePicturesContext>
      <PostHogScreenShot
        properties={{ screen_name: names.screenshot, screen_type: 'mini_app', mini_app: tool }}
        isShareable={isShareable}
      />
    </ShareableScreen>
  );

  if (typeof children !== 'function') return draw(children);
  if (!userId) return <Loader size="large" style={styles.loader} />;
  return (
    <ExpiredSessionGate>
      {/* The card of a screenshot shows the user's data: it has to be hidden and closed together with the page. */}
      <MemberPage userId={userId}>{(owner) => draw(children(owner))}</MemberPage>
    </ExpiredSessionGate>
  );
};

const styles = StyleSheet.create({
  loader: { flex: 1 },
});
