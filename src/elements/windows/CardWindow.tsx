import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../theme';
import type { CloseHandler } from '../visit/createVisit';
import { withWindowVisit } from '../visit/withWindowVisit';
import { Window } from './Window';

type Props = {
  visible: boolean;
  /** Called by the phone's Back button and by a press beside the card. Without it the user can't close the window. */
  onClose?: CloseHandler;
  /** Called by the Back button instead of `onClose`. */
  onBack?: CloseHandler;
  /** Style of the card. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const Card = ({ visible, onClose = () => {}, onBack = onClose, style, children }: Props) => (
  <Window
    visible={visible}
    onClose={onBack}
    animation="fade"
    backdrop={<Pressable aria-hidden style={[StyleSheet.absoluteFill, styles.backdrop]} onPress={onClose} />}
    style={styles.area}
  >
    <View style={[styles.card, style]}>{children}</View>
  </Window>
);

/** A card in the middle of the darkened page. */
export const CardWindow = withWindowVisit(Card);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.glassDarkStrong, cursor: 'auto' },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: {
    width: '100%',
    maxWidth: 360,
    alignItems: 'center',
    gap: 16,
    padding: 24,
    borderRadius: 24,
    backgroundColor: colors.fillLight,
  },
});
