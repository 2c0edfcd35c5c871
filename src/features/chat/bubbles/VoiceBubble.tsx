import { useEffect } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { formatDuration } from '@/base/time/formatDuration';
import { usePlayer } from '@/device/sound/usePlayer';
import { Icon } from '@/elements/Icon';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { createListeners } from '@/platform/listeners/createListeners';
import { bubbleStyles } from './bubbleStyles';
import type { MessageBubbleProps } from './MessageBubbleProps';

/** Notified with the id of each voice message that starts playing, so that all others stop. */
const beginnings = createListeners<number>();

/** A voice message. A press plays or pauses it. */
export const VoiceBubble = ({ message, variant, onLongPress }: MessageBubbleProps) => {
  const { id, file, voiceDuration } = message;
  const { i18n } = useI18n();
  const { isPlaying, position, length, play, pause } = usePlayer(file?.url ?? '');
  const { run, isBusy } = useOneAtATime();

  useEffect(
    () =>
      beginnings.add((other) => {
        if (other !== id) pause();
      }),
    [id],
  );

  const press = () => {
    if (isPlaying) return pause();
    beginnings.notify(id);
    return run(play, 'repeatable');
  };

  const duration = voiceDuration || length;
  const isHalfway = position > 0 && position < duration;
  const isOwn = variant === 'outgoing';
  const color = isOwn ? 'light' : 'primary';
  return (
    <Pressable
      role="button"
      aria-label={i18n.t(isPlaying ? 'buttons.pause_voice_message' : 'buttons.play_voice_message')}
      onPress={press}
      onLongPress={onLongPress}
      style={[bubbleStyles[variant], styles.box, isOwn ? bubbleStyles.own : bubbleStyles.ofAssistant]}
    >
      <View style={[styles.heard, { width: isHalfway ? `${(100 * position) / duration}%` : 0 }]} />
      <View style={styles.button}>
        {isBusy ? (
          <ActivityIndicator size="small" color={colors.fillBrand} />
        ) : (
          <Icon name={isPlaying ? 'pause' : 'play'} size={16} variant="brand" />
        )}
      </View>
      <Text text={formatDuration(isHalfway ? duration - position : duration)} variant={color} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minWidth: 136,
    height: 44,
    paddingHorizontal: 12,
    overflow: 'hidden',
    borderRadius: 8,
  },
  heard: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: colors.glassBrandLight },
  button: { ...disc(26), backgroundColor: colors.fillLight },
});
