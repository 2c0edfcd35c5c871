/*
 * Loads the campaign named by the route and shows it either as a web page or as a page drawn from
 * its template, depending on whether it has a `web_url`. One query result feeds the view event,
 * the page, the chat button's question and the screenshot's properties. `WhenLoaded` runs the
 * inner function once there is data; until then, `frame` supplies a back button around whatever is
 * shown meanwhile.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import type { HighlightStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { ChatAiButton } from '@/entries/ChatAiButton';
import { usePostHogHighlightView } from '@/events/viewEvents';
import { BackHeader } from './BackHeader';
import { HighlightTemplatePage } from './HighlightTemplatePage';
import { HighlightWebPage } from './HighlightWebPage';
import { highlightAddress } from './highlightAddress';
import { useHighlights } from './useHighlights';

/**
 * A campaign's page. Everything uses the loaded campaign's id, not the route's: while the next campaign loads, the last one is
 * still shown.
 */
export const HighlightDetailsScreen = ({ route }: NativeStackScreenProps<HighlightStackParams, 'details'>) => {
  const { i18n } = useI18n();
  // A missing or non-numeric id gives NaN, which becomes 0, so the query key and the request
  // always hold a number.
  const highlight = useHighlights(Number(route.params.id) || 0);
  const { data: response } = highlight;
  useOneSignalPageValueTrigger('highlight');
  // Runs on every render, also before anything has loaded, so the response may still be
  // `undefined` here.
  usePostHogHighlightView({ response });

  return (
    <ShareableScreen screenName="highlight" name="deals" variant="ecommerce" useFooterTrim="none" useImageTrim="half">
      <WhenLoaded
        query={highlight}
        frame={(waiting) => (
          <SafeAreaViewFixed edges={['top']} style={{ flex: 1, backgroundColor: colors.fillPrimary }}>
            <BackHeader />
            {waiting}
          </SafeAreaViewFixed>
        )}
      >
        {({ data: campaign }) => {
          const { title, web_url } = campaign.attributes;
          // A campaign without a title gets an empty name, so the prompt and the analytics
          // properties still receive a string.
          const name = title ?? '';
          const question = {
            context: { type: 'highlight', data: { id: campaign.id, name } },
            message: i18n.t('prompts.ask_for_highlight', { name }),
          };
          // The key remounts the web page for another campaign. Without it, the page's loading
          // state would stay at false and the next address would load without a shimmer. The
          // template page needs no key here, as it puts one on its own scroll view.
          return (
            <>
              {web_url ? (
                <HighlightWebPage key={campaign.id} url={highlightAddress(web_url, route.params.url)} title={name} />
              ) : (
                <HighlightTemplatePage campaign={campaign} />
              )}
              <ChatAiButton offset={web_url ? 182 : 12} question={question} />
              <PostHogScreenShot
                properties={{
                  screen_name: 'highlight',
                  screen_type: 'highlight',
                  highlight_name: name,
                  highlight_id: Number(campaign.id),
                }}
              />
            </>
          );
        }}
      </WhenLoaded>
    </ShareableScreen>
  );
};
