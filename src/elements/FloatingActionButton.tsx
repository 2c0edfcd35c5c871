import { StyleSheet, View } from 'react-native';
import { Button } from './Button';
import { haptics } from './haptics';
import { Icon } from './Icon';
import { colors } from './theme';

type Props = {
  onPress: () => void;
  /** How far above the bottom of the screen's area. */
  offset?: number;
  /** What it adds. */
  'aria-label'?: string;
};

/** The round plus at the bottom right that adds an entry. */
export const FloatingActionButton = ({ onPress, offset = 0, 'aria-label': label }: Props) => {
  const press = () => {
    haptics.buttonPress();
    onPress();
  };

  return (
    <View style={[styles.container, { bottom: offset }]}>
      <Button aria-label={label} style={styles.button} onPress={press}>
        <Icon name="plus" size={21} variant="light" />
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    right: 12,
    zIndex: 20,
    width: 56,
    height: 56,
    borderRadius: 50,
    backgroundColor: colors.fillLight,
    shadowColor: colors.shadowHeavy,
    shadowOffset: { width: -1, height: -1 },
    shadowOpacity: 0.08,
    shadowRadius: 12,
    elevation: 1,
  },
  button: {
    width: 56,
    height: 56,
    borderRadius: 50,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.2,
    shadowRadius: 4,
    elevation: 10,
  },
});
