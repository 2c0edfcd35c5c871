import { Pressable, StyleSheet, View } from 'react-native';
import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { ScannerPicture } from '../ScannerPicture';
import { featureCards } from './featureCards';

type Props = { onPress: (name: string, route: keyof FaceSkinScannerStackParams) => void };

/** A card for each feature, two in a row. */
export const FeatureGrid = ({ onPress }: Props) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.grid}>
      {featureCards.map(({ name, route, icon, titleKey, subtitleKey }) => (
        <Pressable key={name} role="button" style={dimWhenPressed(styles.card)} onPress={() => onPress(name, route)}>
          <View style={styles.box}>
            <ScannerPicture file={icon} size={moderateScale(65)} />
          </View>
          <Text weight="semibold" textAlign="center">
            {i18n.t(titleKey)}
          </Text>
          <Text numberOfLines={2} textAlign="center" style={styles.subtitle}>
            {i18n.t(subtitleKey)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
};

const BOX = moderateScale(70);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: moderateScale(12) },
  card: {
    width: '48%',
    minHeight: moderateScale(150),
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: moderateScale(16),
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  box: { width: BOX, height: BOX, alignItems: 'center', justifyContent: 'center' },
  subtitle: { fontSize: moderateScale(12), lineHeight: moderateScale(17), color: colors.periodTrackerTextSecondary },
});
