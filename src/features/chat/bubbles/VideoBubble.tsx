import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';
import { UNKNOWN } from '@/base/numberFormatter';
import { Icon } from '@/elements/Icon';
import { disc } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { VideoFrame } from '@/platform/video/VideoFrame';
import { bubbleStyles } from './bubbleStyles';
import type { MessageBubbleProps } from './MessageBubbleProps';

export const VideoBubble = ({ message: { file }, variant, onPress, onLongPress }: MessageBubbleProps) => {
  const thumbnail = file?.thumbnails[0];
  return (
    <Pressable
      role="button"
      aria-label={file?.name || UNKNOWN}
      onPress={onPress}
      onLongPress={onLongPress}
      style={({ pressed }) => [bubbleStyles[variant], styles.box, pressed && styles.pressed]}
    >
      {thumbnail ? (
        <Image source={{ uri: thumbnail }} contentFit="cover" style={styles.frame} />
      ) : (
        file && <VideoFrame uri={file.url} style={styles.frame} />
      )}
      <View style={styles.middle}>
        <View style={styles.mark}>
          <Icon name="play" variant="light" />
        </View>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: 8, backgroundColor: colors.fillWeak },
  pressed: { opacity: 0.8 },
  frame: { width: 240, height: 160 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  mark: { ...disc(44), backgroundColor: colors.glassDark },
});
