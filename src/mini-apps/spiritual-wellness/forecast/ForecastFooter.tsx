import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import { colors } from '@/elements/theme';

type Props = { onPressReading: () => void; onPressShare: () => void };

export const ForecastFooter = ({ onPressReading, onPressShare }: Props) => {
  const { t } = useI18n('spiritual_wellness');
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 12 }]}>
      <Button
        text={t('forecast.title.get_free_reading')}
        size="lg"
        textSize="lg"
        textWeight="semibold"
        style={styles.reading}
        onPress={onPressReading}
      />
      <IconButton onPress={onPressShare}>
        <CircleIcon name="share" variant="dark" buttonSize={46} iconSize={22} iconVariant="light" />
      </IconButton>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.fillLight,
  },
  reading: { flex: 1 },
});
