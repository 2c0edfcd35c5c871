import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { GRADIENTS } from '@/mini-app-shared/gradients';
import type { CustomCup } from '../api/waterReminderApiClient';
import { RuvosMug } from '../Ruvo';
import { type Cup, DEFAULT_CUP } from './cups';

const SIDE = moderateScale(64);
const LONG_PRESS_MS = 500;

type CardProps = { name?: string; amountMl: number; children: ReactNode; onPress: () => void; onHold?: () => void };

const CupCard = ({ name, amountMl, children, onPress, onHold }: CardProps) => {
  const { t } = useI18n('drink_water_reminder');
  return (
    <Pressable role="button" delayLongPress={LONG_PRESS_MS} style={styles.card} onPress={onPress} onLongPress={onHold}>
      {children}
      <Text text={name} size="xs" weight="medium" numberOfLines={2} textAlign="center" />
      <Text text={`${amountMl} ${t('log_modal.unit_ml')}`} size="xs" variant="secondary" textAlign="center" />
    </Pressable>
  );
};

const CupPicture = ({ cup, place }: { cup: CustomCup; place: number }) => {
  const { t } = useI18n('drink_water_reminder');
  if (cup.imageUrl) return <Picture source={cup.imageUrl} style={styles.picture} />;
  return (
    <LinearGradient
      colors={GRADIENTS[place % GRADIENTS.length] ?? GRADIENTS[0]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.picture, styles.middle]}
    >
      <Text text={t('log_modal.cup_emoji')} size="xxxl" />
    </LinearGradient>
  );
};

type Props = {
  customCups: CustomCup[];
  onCupTap: (cup: Cup) => void;
  onDeleteCup: (cup: Cup) => void;
  onAddCupPress: () => void;
};

export const CupsGridSection = ({ customCups, onCupTap, onDeleteCup, onAddCupPress }: Props) => {
  const { t } = useI18n('drink_water_reminder');
  return (
    <View style={styles.section}>
      <View>
        <Heading text={t('log_modal.quick_add_title')} size="lg" />
        <Text text={t('log_modal.quick_add_subtitle')} size="sm" variant="secondary" />
      </View>
      <View style={styles.grid}>
        <CupCard
          name={t('log_modal.default_ruvo_cup_name')}
          amountMl={DEFAULT_CUP.amountMl}
          onPress={() => onCupTap(DEFAULT_CUP)}
        >
          <RuvosMug size={SIDE} />
        </CupCard>
        {customCups.map((cup, place) => (
          <CupCard
            key={cup.id}
            name={cup.name}
            amountMl={cup.amountMl}
            onPress={() => onCupTap(cup)}
            onHold={() => onDeleteCup(cup)}
          >
            <CupPicture cup={cup} place={place} />
          </CupCard>
        ))}
        <Pressable role="button" style={[styles.card, styles.add]} onPress={onAddCupPress}>
          <Icon name="addOutline" size={28} variant="brand" />
          <Text text={t('log_modal.add_cup')} size="xs" weight="medium" variant="brand" textAlign="center" />
        </Pressable>
      </View>
    </View>
  );
};

const GAP = moderateScale(12);

const styles = StyleSheet.create({
  section: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  card: {
    // Three cards in a row, with room for the gaps on any screen.
    width: '30.67%',
    minHeight: moderateScale(128),
    alignItems: 'center',
    gap: 4,
    padding: 8,
    borderRadius: 14,
    backgroundColor: colors.fillLight,
  },
  picture: { width: SIDE, height: SIDE, borderRadius: 12 },
  middle: { alignItems: 'center', justifyContent: 'center' },
  add: { justifyContent: 'center', borderWidth: 1.5, borderStyle: 'dashed', borderColor: colors.borderBrand },
});
