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
  /** What the assistant is asked first. */
  question: string;
  scroll: Pick<PageScroll, 'page' | 'offset'>;
  header: ReactNode;
  /** So far the page is scrolled when its header has its full colour. */
  headerFade: number;
  ground?: string;
  /** Lies over what scrolls. */
  over: ReactNode;
  children: ReactNode;
};

const propertiesOf = (kind: string, id: number, name: string) => ({
  screen_name: kind,
  screen_type: kind,
  [`${kind}_name`]: name,
  [`${kind}_id`]: id,
});

/** Where one can be treated: what a brand's and a branch's page have around their content. */
export const PlacePage = ({
  kind,
  id,
  name,
  url,
  question,
  scroll: { page, offset },
  header,
  headerFade,
  ground = colors.fillLight,
  over,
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
        style={{ backgroundColor: ground }}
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
