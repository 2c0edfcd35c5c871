import { Pressable, StyleSheet, View } from 'react-native';
import { country } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { BirthData } from '../api/spiritualWellnessApiClient';

type Gender = BirthData['gender'];

const GENDERS = (['female', 'male', 'other'] as const).filter((gender) => country.genders.includes(gender));

type Props = { value: Gender; onChange: (gender: Gender) => void };

export const GenderRow = ({ value, onChange }: Props) => {
  const { i18n } = useI18n();
  return (
    <View role="radiogroup" aria-label={i18n.t('inputs.gender')} style={styles.row}>
      {GENDERS.map((gender) => (
        <Pressable
          key={gender}
          role="radio"
          aria-checked={gender === value}
          style={[styles.pill, gender === value && styles.chosen]}
          onPress={() => onChange(gender)}
        >
          <Text text={i18n.t(`inputs.${gender}`)} weight="medium" numberOfLines={1} />
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  pill: {
    flex: 1,
    height: moderateScale(40),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  chosen: { borderColor: colors.borderBrand, backgroundColor: colors.fillSecondary },
});
