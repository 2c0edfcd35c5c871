import { StyleSheet, View } from 'react-native';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';

type Props = { title: string; onPressClose: () => void };

/** On the dark ground of a full-screen gallery. */
export const ProductGalleryHeader = ({ title, onPressClose }: Props) => (
  <View style={styles.header}>
    <Button
      variant="transparent"
      fullWidth={false}
      compactHorizontal
      compactVertical
      rounded={false}
      style={styles.back}
      onPress={onPressClose}
    >
      <Icon name="arrowLeft" size={19} variant="light" />
    </Button>
    <Text text={title} size="xl" weight="medium" variant="light" numberOfLines={1} style={styles.title} />
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 13, paddingVertical: 8 },
  back: { width: 30, height: moderateScale(32) },
  title: { flex: 1 },
});
