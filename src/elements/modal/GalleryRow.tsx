import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { IconButton } from '../IconButton';
import { moderateScale } from '../scaling';
import { Text } from '../Text';

/** The height of the row above a gallery: what is left belongs to the pictures. */
const MODAL_CLOSE_BUTTON_HEIGHT = moderateScale(32);

type Props = { title?: string; onPressBack: (event: GestureResponderEvent) => void };

export const GalleryRow = ({ title, onPressBack }: Props) => (
  <View style={styles.row}>
    <IconButton style={styles.back} onPress={onPressBack}>
      <Icon name="arrowLeft" size={19} variant="light" />
    </IconButton>
    {title !== undefined && (
      <Text text={title} size="xl" weight="medium" variant="light" numberOfLines={1} style={styles.title} />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 13,
    marginVertical: 8,
    maxHeight: MODAL_CLOSE_BUTTON_HEIGHT,
  },
  back: { width: 30, height: MODAL_CLOSE_BUTTON_HEIGHT },
  title: { flex: 1 },
});
