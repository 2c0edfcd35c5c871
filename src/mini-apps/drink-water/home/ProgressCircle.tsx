import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Ring } from '@/elements/charts/Ring';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import type { HydrationLevel } from '../hydration/hydrationLevel';
import { Ruvo } from '../Ruvo';

const TRACK = moderateScale(12);
const EXTRA = moderateScale(8);

type Props = { current: number; target: number; size: number; hydrationLevel: HydrationLevel };

/** A ring around the assistant that fills up towards the daily goal. */
export const ProgressCircle = ({ current, target, size, hydrationLevel }: Props) => {
  const { t } = useI18n('drink_water_reminder');
  const disc = size - 2 * TRACK;
  const side = size + EXTRA;
  return (
    <View style={[styles.square, { width: side, height: side }]}>
      <LinearGradient
        colors={hydrationLevel.gradientColors}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[styles.disc, { width: disc, height: disc, borderRadius: disc / 2 }]}
      />
      <Ring
        name={t('progress')}
        value={current}
        whole={target}
        size={side}
        width={TRACK + EXTRA}
        trackWidth={TRACK}
        color="#FFFFFF"
        trackColor="rgba(255, 255, 255, 0.3)"
      >
        <Ruvo fill={hydrationLevel.fill} size={0.7 * disc} />
      </Ring>
    </View>
  );
};

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center' },
  disc: { position: 'absolute' },
});
