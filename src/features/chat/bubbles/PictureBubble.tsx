import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { colors } from '@/elements/theme';
import { bubbleStyles } from './bubbleStyles';
import { ImageLightbox } from './ImageLightbox';
import type { MessageBubbleProps } from './MessageBubbleProps';

/** A picture. Once it has loaded, a press shows it full screen. */
export const PictureBubble = ({ message: { file }, variant, onPress, onLongPress }: MessageBubbleProps) => {
  const { i18n } = useI18n();
  const [state, setState] = useState<'loading' | 'shown' | 'broken'>('loading');
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={bubbleStyles[variant]}>
      <Pressable
        role="button"
        aria-label={i18n.t('texts.chat_picture')}
        onPress={onPress ?? (() => setOpen(state === 'shown'))}
        onLongPress={onLongPress}
        style={({ pressed }) => [styles.box, pressed && styles.pressed]}
      >
        <Image
          source={{ uri: file?.thumbnails[0] ?? file?.url }}
          contentFit="cover"
          style={styles.picture}
          onLoad={() => setState('shown')}
          onError={() => setState('broken')}
        />
        {state === 'loading' && <Loader style={StyleSheet.absoluteFill} />}
      </Pressable>
      {isOpen && <ImageLightbox address={file?.url ?? ''} onClose={() => setOpen(false)} />}
    </View>
  );
};

const SIDE = 180;

const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    borderRadius: 8,
    // Reports are as white as the page: without a border they would have no edge.
    borderWidth: 1,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillPrimary,
  },
  pressed: { opacity: 0.8 },
  picture: { width: SIDE, height: SIDE },
});
