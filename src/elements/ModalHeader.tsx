import { StyleSheet, View } from 'react-native';
import { Button } from './Button';
import { CircleIcon } from './CircleIcon';
import { Text } from './Text';

type Props = {
  title: string;
  onPressClose: () => void;
  /** "primary" stands on the page's colour, anything else on white. */
  variant?: string;
};

/** The top of a full-screen modal page. */
export const ModalHeader = ({ title, onPressClose, variant = 'primary' }: Props) => (
  <View style={styles.row}>
    <Text
      text={title}
      size="xl"
      weight="semibold"
      numberOfLines={1}
      lineHeight="none"
      role="heading"
      style={styles.title}
    />
    <Button
      variant="transparent"
      fullWidth={false}
      compactHorizontal
      compactVertical
      rounded={false}
      onPress={onPressClose}
    >
      <CircleIcon name="close" buttonSize={24} iconSize={13} variant={variant === 'primary' ? 'light' : 'secondary'} />
    </Button>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingTop: 18,
    paddingLeft: 18,
    paddingRight: 20,
    marginBottom: 22,
  },
  title: { flexShrink: 1 },
});
