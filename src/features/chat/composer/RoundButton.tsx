/*
 * A 28 by 28 button that shows only an icon, so `name` is needed as its label for screen readers.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';

type Props = { icon: 'plain' | 'stop'; name: string; disabled: boolean; onPress: () => void };

/** Sends, or stops the answer. */
export const RoundButton = ({ icon, name, ...button }: Props) => (
  <Button
    {...button}
    aria-label={name}
    fullWidth={false}
    compactHorizontal
    compactVertical
    style={[styles.button, button.disabled && styles.faded]}
  >
    <Icon name={icon} size={17} variant="light" />
  </Button>
);

/**
 * `faded` comes after `button` in the style list and only adds opacity, so the size stays the same
 * while disabled.
 */
const styles = StyleSheet.create({ button: { width: 28, height: 28, marginBottom: 6 }, faded: { opacity: 0.4 } });
