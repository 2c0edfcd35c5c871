import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';
import { Heading } from '@/elements/Heading';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { PlateDrawing } from '../PlateDrawing';

const SIDE = moderateScale(128);

const Example = ({ isGood }: { isGood: boolean }) => {
  const { t } = useI18n('calories');
  return (
    <View style={styles.example}>
      <View>
        <View style={[styles.photo, !isGood && styles.dark]}>
          <View style={!isGood && styles.cutOff}>
            <PlateDrawing size={SIDE * (isGood ? 0.8 : 1.1)} />
          </View>
          <View style={styles.frame} />
        </View>
        <CircleIcon
          name={isGood ? 'checkmark' : 'close'}
          variant={isGood ? 'success' : 'error'}
          iconVariant="light"
          buttonSize={26}
          iconSize={13}
          style={styles.badge}
        />
      </View>
      <Text text={t(isGood ? 'good_photo' : 'bad_photo')} size="xs" textAlign="center" />
    </View>
  );
};

export const PhotoTips = ({ onPressReady }: { onPressReady: () => void }) => {
  const { i18n, t } = useI18n('calories');
  return (
    <View style={styles.tips}>
      <Heading text={t('before_photo')} weight="bold" textAlign="center" />
      <Text text={t('before_photo_description')} textAlign="center" />
      <View style={styles.examples}>
        <Example isGood />
        <Example isGood={false} />
      </View>
      <Button text={i18n.t('buttons.got_it')} size="lg" onPress={onPressReady} />
    </View>
  );
};

const styles = StyleSheet.create({
  tips: { gap: 16, padding: 20 },
  examples: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 12 },
  example: { width: SIDE, gap: 8 },
  photo: { ...disc(SIDE, 16), backgroundColor: colors.fillTertiary, overflow: 'hidden' },
  dark: { backgroundColor: colors.fillWeak },
  cutOff: { opacity: 0.55, transform: [{ translateX: SIDE * 0.42 }, { translateY: SIDE * 0.36 }, { rotate: '24deg' }] },
  frame: { ...StyleSheet.absoluteFill, margin: 8, borderWidth: 2, borderRadius: 10, borderColor: colors.fillLight },
  badge: { position: 'absolute', top: -8, right: -8 },
});
