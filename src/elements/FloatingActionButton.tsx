import { StyleSheet, View } from 'react-native';
import { Button } from './Button';
import { hexToRgba } from './colors/hexToRgba';
import { haptics } from './haptics';
import { heavyShadow } from './heavyShadow';
import { Icon } from './Icon';
import { colors } from './theme';

type Props = {
  onPress: () => void;
  /** Distance from the bottom. */
  offset?: number;
  /** Says what the button adds. */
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
    boxShadow: `-1px -1px 12px ${hexToRgba(colors.shadowHeavy, 0.08)}`,
  },
  button: {
    width: 56,
    height: 56,
    borderRadius: 50,
    ...heavyShadow({ blur: 4, y: 4, opacity: 0.2, color: colors.shadowBrand }),
  },
});
