/*
 * Draws a round button that looks different when idle, recording or busy, with matching text below
 * it. It holds no recording state: the flags and the elapsed time come in as props, and a press
 * goes back out through one callback. While busy, the loader replaces the icon and presses are
 * ignored. If a recording is also running, its time and instructions stay visible. When busy
 * without a recording, there is no text below the button.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { MAX_RECORDING_DURATION, MIN_RECORDING_DURATION } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { formatDuration } from '@/base/time/formatDuration';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Loader } from '@/elements/Loader';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingView } from '@/platform/motion/LoopingView';
import type { LoopPath } from '@/platform/motion/loopPath';

/** From 0 to 1 and back. */
const swell = (progress: number) => (1 - Math.cos(progress * 2 * Math.PI)) / 2;
/**
 * Halfway through a loop `swell` is 1, so the button grows from 1 to 1.05 and is back at 1 at the
 * end, which lets the loop repeat without a jump.
 */
const pulse: LoopPath = (progress) => ({ scale: 1 + 0.05 * swell(progress) });
/**
 * Fades from 1 to 0.3 and back, so the dot dims but never disappears.
 */
const blink: LoopPath = (progress) => ({ opacity: 1 - 0.7 * swell(progress) });

type Props = {
  isRecording: boolean;
  /**
   * In seconds. It is multiplied by 1000 before it is formatted, so 12 is passed on as 12000.
   */
  recordingDuration: number;
  /** A recording is starting or ending, or is being analysed. */
  isBusy: boolean;
  /**
   * Serves both starting and stopping, so the caller has to choose by its own state. It isn't
   * called while `isBusy`, which disables the button.
   */
  onPress: () => void;
};

/** The button that starts and stops a recording, with instructions. */
export const RecordControl = ({ isRecording, recordingDuration, isBusy, onPress }: Props) => {
  const { t } = useI18n('baby_cry_analyzer');
  // Holds back both loops. The pulse also stops during a recording or while busy, whereas the
  // blinking dot exists only during a recording and needs no other condition.
  const canAnimate = useCanAnimate();
  return (
    <View style={styles.control}>
      <Pressable
        role="button"
        aria-label={t(isRecording ? 'stop' : 'record')}
        disabled={isBusy}
        style={dimWhenPressed()}
        onPress={onPress}
      >
        <LoopingView
          path={pulse}
          duration={3000}
          isMoving={canAnimate && !isRecording && !isBusy}
          style={styles.button}
        >
          <LinearGradient
            colors={[colors.gradientCategoryTagsErrorStart, colors.gradientCategoryTagsErrorEnd]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={styles.disc}
          >
            {isBusy ? (
              <Loader size="large" color={colors.fillLight} />
            ) : (
              <Icon name={isRecording ? 'stop' : 'mic'} size={60} variant="light" />
            )}
          </LinearGradient>
        </LoopingView>
      </Pressable>
      {isRecording && (
        <>
          <View style={styles.time}>
            <LoopingView path={blink} duration={1200} isMoving={canAnimate}>
              <View style={styles.dot} />
            </LoopingView>
            <Text text={formatDuration(recordingDuration * 1000)} size="xxl" weight="bold" variant="brand" />
          </View>
          <Text
            text={t('recording_instruction', {
              minDuration: MIN_RECORDING_DURATION,
              maxDuration: MAX_RECORDING_DURATION,
            })}
            variant="secondary"
            textAlign="center"
          />
        </>
      )}
      {!isRecording && !isBusy && <Text text={t('tap_to_record')} size="lg" weight="semibold" textAlign="center" />}
    </View>
  );
};

/**
 * The outer disc is 12 larger than the gradient one, which leaves room for its pale colour to show
 * as a rim.
 */
const styles = StyleSheet.create({
  control: { alignItems: 'center', gap: 14 },
  button: { ...disc(180), backgroundColor: '#E6F3FF' },
  disc: disc(168),
  time: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: '#FF0000' },
});
