import { StyleSheet, View } from 'react-native';
import { starVariant } from '@/catalogue/rates';
import { Icon } from '@/elements/Icon';

const STARS = [1, 2, 3, 4, 5];

/** A rating as five stars. A star is either full or empty. */
export const Stars = ({ score, size }: { score: number; size: number }) => (
  // Not collapsable: a phone would leave out the view, and its label with it.
  <View role="img" aria-label={`${score}/${STARS.length}`} collapsable={false} style={styles.row}>
    {STARS.map((star) => {
      const isLit = star <= score;
      return (
        <Icon
          key={star}
          name="rate"
          size={size}
          variant={isLit ? starVariant(score) : 'inactive'}
          style={!isLit && styles.empty}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 }, empty: { opacity: 0.5 } });
