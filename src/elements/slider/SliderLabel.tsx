import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { triangle } from '../shapes';
import { Text } from '../Text';
import { colors } from '../theme';

type Props = {
  text: string;
  /** Distance from the handle to both ends of the track: the label stays between them. */
  room: { left: number; right: number };
};

/** The value over the handle that is being moved. */
export const SliderLabel = ({ text, room }: Props) => {
  const [width, setWidth] = useState(0);
  const translateX = Math.max(width / 2 - room.left, 0) - Math.max(width / 2 - room.right, 0);
  return (
    <View style={styles.place}>
      <View
        style={[styles.label, { transform: [{ translateX }] }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <Text text={text} size="xxss" weight="semibold" variant="light" numberOfLines={1} />
      </View>
      <View style={styles.notch} />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 24, width: 120, alignItems: 'center' },
  label: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, backgroundColor: colors.fillBrand },
  notch: triangle('down', colors.fillBrand, 4),
});
