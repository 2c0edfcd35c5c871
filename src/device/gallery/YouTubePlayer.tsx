import { useFocusEffect } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useCallback, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DEVICE_WIDTH, SITE_URL, YOUTUBE_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { Loader } from '@/elements/Loader';
import { colors } from '@/elements/theme';
import { useToast } from '@/elements/toast/useToast';
import { WebPage } from '@/elements/WebPage';
import { extractThumbnailUrl, extractVideoId } from './youTubeLinks';

type Props = {
  url: string;
  width?: number;
  height?: number;
};

/** Hides the controls of YouTube's own player. */
const BARE = 'modestbranding=1&showinfo=0&controls=0&rel=0&playsinline=1&autoplay=1';

/** A video that plays in its place. It stops at any touch, and when another screen opens over it. */
export const YouTubePlayer = ({ url, width = DEVICE_WIDTH, height = DEVICE_WIDTH }: Props) => {
  const { i18n } = useI18n();
  const toast = useToast();
  const [isPlaying, setPlaying] = useState(false);
  const [isLoading, setLoading] = useState(true);
  const isStopping = useRef(false);
  const id = extractVideoId(url);

  // `useFocusEffect` runs again for each new function.
  useFocusEffect(useCallback(() => () => setPlaying(false), []));

  const touch = () => {
    isStopping.current = isPlaying;
    setPlaying(false);
  };

  const press = () => {
    if (isStopping.current || !id) return;
    setLoading(true);
    setPlaying(true);
  };

  const fail = () => {
    setPlaying(false);
    toast.show(i18n.t('texts.not_loaded'), { type: 'danger' });
  };

  return (
    <View style={[styles.box, { width, height }]}>
      {id && <Image source={extractThumbnailUrl(id, 'sd')} style={StyleSheet.absoluteFill} />}
      {isPlaying && (
        <View style={[StyleSheet.absoluteFill, isLoading && styles.hidden]}>
          <WebPage
            url={`${YOUTUBE_URL}/embed/${id}?${BARE}`}
            referrer={SITE_URL}
            title={i18n.t('texts.review')}
            onLoad={() => setLoading(false)}
            onError={fail}
          />
        </View>
      )}
      {/* Also covers the playing video: touches inside a web page never reach the app. */}
      <Pressable
        role="button"
        aria-label={i18n.t(isPlaying ? 'buttons.stop_video' : 'buttons.play_video')}
        onPressIn={touch}
        onPress={press}
        style={[StyleSheet.absoluteFill, styles.middle]}
      >
        {!isPlaying && (
          <Icon name="videoCircle" size={80} variant="light" strokeWidth={1.5} containerStyle={styles.play} />
        )}
        {isPlaying && isLoading && <Loader size="large" color={colors.fillLight} />}
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { backgroundColor: colors.fillDark },
  hidden: { opacity: 0 },
  play: { borderRadius: 40, backgroundColor: colors.glassDark },
  middle: { alignItems: 'center', justifyContent: 'center' },
});
