import { StyleSheet, View } from 'react-native';
import { Heading } from '../Heading';
import { CloseButton } from './CloseButton';

type Props = {
  title: string;
  onPressClose: () => void;
  /** "primary" stands on the page's colour, "secondary" on white. */
  variant?: 'primary' | 'secondary';
};

/** The top of a full-screen modal page. */
export const ModalHeader = ({ title, onPressClose, variant = 'primary' }: Props) => (
  <View style={styles.row}>
    <Heading text={title} numberOfLines={1} style={styles.title} />
    <CloseButton variant={variant === 'primary' ? 'light' : 'secondary'} onPress={onPressClose} />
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
