import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';

export type FeatureCard = {
  titleKey: TextKey;
  subtitleKey: TextKey;
  iconImage: string;
  onPress: () => void;
};

/** Two cards a row. */
export const FeatureGrid = ({ featureCards }: { featureCards: FeatureCard[] }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.grid}>
      {featureCards.map(({ titleKey, subtitleKey, iconImage, onPress }) => (
        <TouchableOpacity key={titleKey} role="button" activeOpacity={0.7} style={styles.card} onPress={onPress}>
          <View style={styles.box}>
            <Picture source={iconImage} fallback={null} contentFit="contain" style={styles.picture} />
          </View>
          <Text weight="semibold" textAlign="center">
            {i18n.t(titleKey)}
          </Text>
          <Text numberOfLines={2} textAlign="center" style={styles.subtitle}>
            {i18n.t(subtitleKey)}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
};

const { fillLight, borderDefault, periodTrackerTextSecondary } = LightTheme.colors;

const BOX = moderateScale(70);
const PICTURE = moderateScale(65);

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
    borderColor: borderDefault,
    backgroundColor: fillLight,
  },
  box: { width: BOX, height: BOX, alignItems: 'center', justifyContent: 'center' },
  picture: { width: PICTURE, height: PICTURE },
  subtitle: { fontSize: moderateScale(12), lineHeight: moderateScale(17), color: periodTrackerTextSecondary },
});
