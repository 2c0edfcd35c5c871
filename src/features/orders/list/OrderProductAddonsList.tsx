import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Bullet } from '@/elements/Bullet';
import { CircleIcon } from '@/elements/CircleIcon';
import { HitSlop } from '@/elements/HitSlop';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';

const LINE = moderateScale(19.6);

/** The purchased add-ons. If they take more than two lines, they can be expanded. */
export const OrderProductAddonsList = ({ text }: { text: string }) => {
  const [height, setHeight] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const isLong = Math.round(height) >= Math.round(3 * LINE);
  const names = text.split(',').flatMap((name) => name.trim() || []);
  return (
    <Pressable
      role={isLong ? 'button' : undefined}
      disabled={!isLong}
      style={styles.row}
      onPress={() => setOpen(!isOpen)}
    >
      {isLong && <HitSlop />}
      <View style={styles.text}>
        {isOpen ? (
          names.map((name) => <Bullet key={name} text={name} variant="weak" />)
        ) : (
          <Text text={text} variant="weak" numberOfLines={2} />
        )}
        <View aria-hidden style={styles.ruler} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          <Text text={text} />
        </View>
      </View>
      {isLong && (
        <CircleIcon
          name="arrowStrokeBottom"
          variant="secondary"
          iconVariant="weak"
          buttonSize={18}
          iconSize={11}
          style={isOpen && styles.turned}
        />
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flex: 1 },
  ruler: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  turned: { transform: [{ rotate: '180deg' }] },
});
