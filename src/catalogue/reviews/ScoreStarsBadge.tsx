import { StyleSheet, View } from 'react-native';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { starVariant } from '../rates';
import { rateGradient } from './rateLooks';

const STARS = [1, 2, 3, 4, 5];

/** A rating in five stars. A star that is not whole stays empty. */
export const ScoreStarsBadge = ({ score }: { score: number }) => (
  <View role="img" aria-label={`${score}/${STARS.length}`} style={styles.badge}>
    <LinearGradient {...rateGradient(score)} style={[StyleSheet.absoluteFill, styles.band]} />
    {STARS.map((star) => {
      const isLit = star <= score;
      return (
        <Icon
          key={star}
          name="rate"
          size={13}
          variant={isLit ? starVariant(score) : 'inactive'}
          style={!isLit && styles.empty}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  badge: {
    // On the phone the band would lie under the card otherwise.
    zIndex: 0,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 30,
    paddingHorizontal: 15,
  },
  band: { zIndex: -1, opacity: 0.6, borderTopLeftRadius: 12, borderTopRightRadius: 50, borderBottomRightRadius: 50 },
  empty: { opacity: 0.5 },
});
