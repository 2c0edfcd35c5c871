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

type Props = {
  tool: Tool;
  /** Names a page below the tool's home: "settings". */
  page?: string;
  /**
   * A function draws the page for one person, once it is known who that is. For whoever comes after them it is drawn
   * anew: no state and no answer on its way outlives a sign-in or a sign-out. After a session that has ended by itself
   * it waits for its member.
   */
  children: ReactNode | ((userId: string) => ReactNode);
  /** Else screenshots are only counted. */
  isShareable?: boolean;
  /** The part of the page that the card shows, if not all of it. */
  picture?: RefObject<ScreenshotViewRef | null>;
};

/** Around every page of a health tool: tells the services of it, and offers screenshots of it as a card to share. */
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
      name={tool}
      code={names.code}
      title={i18n.t(`texts.share_${tool}_promo_text`)}
      variant="mini_app"
      useImageTrim="half"
      useFooterTrim="none"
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
      {/* The card of a screenshot shows what the page does: it waits, and goes, with it. */}
      <MemberPage person={userId}>{(owner) => draw(children(owner))}</MemberPage>
    </ExpiredSessionGate>
  );
};

const styles = StyleSheet.create({
  loader: { flex: 1 },
});
