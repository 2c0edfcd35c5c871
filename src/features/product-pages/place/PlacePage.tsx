import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { colors } from '@/elements/theme';
import { ChatAiButton } from '@/entries/ChatAiButton';
import type { PageScroll } from './usePageScroll';

type Props = {
  kind: 'brand' | 'branch';
  id: number;
  name: string;
  url?: string;
  /** The first message in the chat with the assistant. */
  question: string;
  scroll: Pick<PageScroll, 'page' | 'offset'>;
  header: ReactNode;
  /** The scroll offset from which on the header has its full colour. */
  headerFade: number;
  background?: string;
  /** Drawn over the scrolling content. */
  over: ReactNode;
  /** A panel in `over` is open: screen readers on a phone skip the content, which they would read first. */
  isCovered: boolean;
  children: ReactNode;
};

const propertiesOf = (kind: string, id: number, name: string) => ({
  screen_name: kind,
  screen_type: kind,
  [`${kind}_name`]: name,
  [`${kind}_id`]: id,
});

/** The frame that brand and branch pages share: the scrolling area, the header and the chat button. */
export const PlacePage = ({
  kind,
  id,
  name,
  url,
  question,
  scroll: { page, offset },
  header,
  headerFade,
  background = colors.fillLight,
  over,
  isCovered,
  children,
}: Props) => {
  const { top } = useSafeAreaInsets();
  const headerStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(offset.get(), [0, headerFade], [`${colors.fillLight}00`, colors.fillLight]),
  }));
  return (
    <ShareableScreen
      screenName={kind}
      name={name}
      url={url}
      variant="ecommerce"
      useImageTrim="half"
      useFooterTrim="none"
    >
      <Animated.ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
        style={{ backgroundColor: background }}
      >
        {children}
      </Animated.ScrollView>
      {over}
      <Animated.View style={[styles.header, { paddingTop: top }, headerStyle]}>{header}</Animated.View>
      <ChatAiButton
        offset={12}
        question={{ context: { type: kind, data: { id: String(id), name } }, message: question }}
      />
      <PostHogScreenShot properties={propertiesOf(kind, id, name)} />
    </ShareableScreen>
  );
};

const styles = StyleSheet.create({ header: { position: 'absolute', top: 0, left: 0, right: 0 } });
