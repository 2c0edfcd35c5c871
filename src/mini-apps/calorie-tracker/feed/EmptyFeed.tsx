import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { COUNTRY } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { ScanLight } from '@/elements/pictures/ScanLight';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingView } from '@/platform/motion/LoopingView';
import type { LoopStep } from '@/platform/motion/loopPath';
import { PlateDrawing } from '../PlateDrawing';

const HEIGHT = DEVICE_WIDTH / 1.3;
const PLATE = HEIGHT * 0.62;
const BAND = PLATE * 0.3;
const LOOP_MS = 6400;

const BUBBLES = [
  { key: 'carbs', left: 0.06, top: 0.26, from: 0.02 },
  { key: 'fats', left: 0.74, top: 0.18, from: 0.18 },
  { key: 'protein', left: 0.72, top: 0.66, from: 0.34 },
  { key: 'sugar', left: 0.07, top: 0.7, from: 0.5 },
] as const;

/** The path of a bubble, which rises out of the meal, stays for a while and bursts. */
const bubble =
  (from: number) =>
  (progress: number): LoopStep => {
    const age = Math.min(Math.max((progress - from) / 0.45, 0), 1);
    const size = Math.min(age * 5, 1);
    return { y: 24 * (1 - age) - 12, scale: 0.4 + 0.6 * size, opacity: Math.min(size, (1 - age) * 6) };
  };

/** The path of a light that moves over the meal and back twice. */
const light = (progress: number): LoopStep => {
  const way = Math.cos(progress * 4 * Math.PI);
  return { y: (-way * (PLATE - BAND)) / 2, opacity: 1 - way ** 8 };
};

/** `true` during the first round of the animation. After that the picture stands still. */
const useOneRound = () => {
  const canAnimate = useCanAnimate();
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (!canAnimate) return;
    const timer = setTimeout(() => setOver(true), LOOP_MS);
    return () => clearTimeout(timer);
  }, [canAnimate]);
  return canAnimate && !isOver;
};

const Bubbles = ({ isMoving }: { isMoving: boolean }) => {
  const { t } = useI18n('calories');
  return BUBBLES.map(({ key, left, top, from }) => (
    <LoopingView
      key={key}
      path={bubble(from)}
      duration={LOOP_MS}
      isMoving={isMoving}
      style={[styles.bubble, { left: DEVICE_WIDTH * left, top: HEIGHT * top }]}
    >
      <Text text={t(`nutrient.${key}`)} size="sm" weight="semibold" variant="brand" />
    </LoopingView>
  ));
};

const Light = ({ isMoving }: { isMoving: boolean }) => (
  <LoopingView path={light} duration={LOOP_MS} isMoving={isMoving} style={styles.light}>
    {isMoving && <ScanLight width={PLATE * 1.1} height={BAND} />}
  </LoopingView>
);

/** Shown while there are no meals. */
export const EmptyFeed = ({ bottom }: { bottom: number }) => {
  const { t } = useI18n('calories');
  const isMoving = useOneRound();
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
      <Heading text={t('find_out')} size="xxl" weight="bold" textAlign="center" />
      <View aria-hidden style={styles.picture}>
        <PlateDrawing size={PLATE} />
        {COUNTRY === 'th' ? <Bubbles isMoving={isMoving} /> : <Light isMoving={isMoving} />}
      </View>
      <Text text={t('no_meals')} variant="secondary" textAlign="center" style={styles.hint} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingTop: 16 },
  picture: { width: DEVICE_WIDTH, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  bubble: {
    position: 'absolute',
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: colors.fillSecondary,
  },
  light: { position: 'absolute', top: (HEIGHT - BAND) / 2 },
  hint: { paddingHorizontal: 24 },
});
