import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { TAVORO_CDN_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingVideo } from '@/platform/video/LoopingVideo';
import { getHydrationLevel } from '../hydration/hydrationLevel';
import { ProgressCircle } from './ProgressCircle';

const WATER = `${TAVORO_CDN_URL}/drink-water-reminder-mini-app/water-video.mp4`;

type Props = { intake: number; goal: number; percent: number; onPress: () => void };

/** Today's progress. The whole card is a button to log a drink. */
export const ProgressCard = ({ intake, goal, percent, onPress }: Props) => {
  const { i18n, t, lang } = useI18n('drink_water_reminder');
  const isMoving = useCanAnimate();
  const level = getHydrationLevel(percent, i18n);
  const numbers = new Intl.NumberFormat(lang);
  const figures = [
    [numbers.format(intake), t('ml_consumed')],
    [numbers.format(goal), t('ml_target')],
    [`${percent}%`, t('progress')],
  ];
  return (
    <Pressable role="button" style={dimWhenPressed(styles.card)} onPress={onPress}>
      <LoopingVideo uri={WATER} isMoving={isMoving} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <ProgressCircle current={intake} target={goal} size={moderateScale(280)} hydrationLevel={level} />
      <View style={styles.figures}>
        {figures.map(([value, label], index) => (
          <Fragment key={label}>
            {index > 0 && <View style={styles.divider} />}
            <View style={styles.figure}>
              <Text text={value} size="xl" weight="bold" variant="light" textAlign="center" />
              <Text text={label} size="xs" variant="light" textAlign="center" />
            </View>
          </Fragment>
        ))}
      </View>
      <LinearGradient colors={level.gradientColors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.banner}>
        <Text text={level.description} weight="semibold" variant="light" textAlign="center" />
      </LinearGradient>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 16,
    paddingTop: 20,
    borderRadius: 20,
    overflow: 'hidden',
    // Visible until the video has loaded.
    backgroundColor: '#1E7FC4',
  },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.30)' },
  figures: { alignSelf: 'stretch', flexDirection: 'row', paddingHorizontal: 8 },
  figure: { flex: 1, gap: 2 },
  divider: { width: 1, marginVertical: 6, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  banner: { alignSelf: 'stretch', paddingVertical: 12, paddingHorizontal: 16 },
});
