import { StyleSheet, View } from 'react-native';
import { BrandGradient } from './BrandGradient';
import { Icon } from './Icon';
import { colors } from './theme';

/** Marks a card as chosen, in the corner of its border. */
export const ChosenCorner = ({ isChosen = true }: { isChosen?: boolean }) => {
  const Corner = isChosen ? BrandGradient : View;
  return (
    <Corner pointerEvents="none" style={[styles.corner, !isChosen && styles.idle]}>
      <Icon name="checkmark" size={9} variant="light" />
    </Corner>
  );
};

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: -1,
    right: -1,
    width: 22,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 12,
    borderBottomLeftRadius: 10,
  },
  idle: { backgroundColor: colors.borderDefault },
});
