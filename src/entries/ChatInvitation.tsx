import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useI18n } from '@/base/texts/useI18n';
import { HitSlop } from '@/elements/HitSlop';
import { heavyShadow } from '@/elements/heavyShadow';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

const FIRST_LETTER_MS = 100;
const NEXT_LETTER_MS = 20;

/** Returns the text letter by letter, as if somebody was typing it. */
const useTyped = (text: string) => {
  const [length, setLength] = useState(0);
  useEffect(() => {
    if (length >= text.length) return;
    const timer = setTimeout(() => setLength(length + 1), length === 0 ? FIRST_LETTER_MS : NEXT_LETTER_MS);
    return () => clearTimeout(timer);
  }, [text, length]);
  return text.slice(0, length);
};

/** A speech bubble over the assistant's button. */
export const ChatInvitation = ({ offset, onPress }: { offset: number; onPress: () => void }) => {
  const { i18n } = useI18n();
  const text = i18n.t('inputs.ask_anything_you_want');
  const typed = useTyped(text);
  const progress = useSharedValue(0);
  const grow = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: 0.8 + 0.2 * progress.get() }],
  }));

  useEffect(() => {
    progress.set(withTiming(1, { duration: 300 }));
  }, [progress]);

  return (
    <Animated.View style={[styles.bubble, { bottom: 85 + offset }, grow]}>
      <Pressable role="button" aria-label={text} style={styles.inside} onPress={onPress}>
        <HitSlop />
        <Text text={typed} size="sm" weight="medium" />
      </Pressable>
      <View style={styles.tail} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    right: 12,
    zIndex: 21,
    minWidth: moderateScale(120, 1),
    maxWidth: moderateScale(180, 1),
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 8, y: 2, opacity: 0.12, color: colors.shadowDefault }),
  },
  inside: { paddingHorizontal: 12, paddingVertical: 8 },
  tail: {
    position: 'absolute',
    right: 24,
    bottom: -8,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderTopWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: colors.fillLight,
  },
});
