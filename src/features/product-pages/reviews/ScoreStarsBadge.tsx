import { StyleSheet, View } from 'react-native';
import { LinearGradient } from '@/elements/LinearGradient';
import { rateGradient } from './rateGradient';
import { Stars } from './Stars';

/** A rating's stars on a coloured band. */
export const ScoreStarsBadge = ({ score }: { score: number }) => (
  <View style={styles.badge}>
    <LinearGradient {...rateGradient(score)} style={[StyleSheet.absoluteFill, styles.band]} />
    <Stars score={score} size={13} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    // Without it, a phone draws the band behind the whole card.
    zIndex: 0,
    justifyContent: 'center',
    alignSelf: 'flex-start',
    height: 30,
    paddingHorizontal: 15,
  },
  band: { zIndex: -1, opacity: 0.6, borderTopLeftRadius: 12, borderTopRightRadius: 50, borderBottomRightRadius: 50 },
});
