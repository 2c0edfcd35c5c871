import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { open } from '@/base/routes/moves';
import { preload } from '@/base/routes/preload';
import { useI18n } from '@/base/texts/useI18n';
import { haptics } from '@/elements/haptics';
import { LinearGradient } from '@/elements/LinearGradient';
import { palePressed } from '@/elements/palePressed';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { DoctorPortrait } from './DoctorPortrait';
import { SectionTitle } from './SectionTitle';

/** The rooms of the chat, with the doctors that people know them by. */
const ROOMS = [
  { doctor: 'general_health', room: 'general_health' },
  { doctor: 'women_sexual', room: 'female_sexual_health' },
  { doctor: 'skin_health', room: 'skin_health' },
  { doctor: 'mental_wellness', room: 'mental_wellness' },
  { doctor: 'nutrition_weight', room: 'nutrition_weight' },
  { doctor: 'pediatrics', room: 'pediatrics' },
] as const;

const enter = (room: (typeof ROOMS)[number]['room']) => {
  haptics.buttonPress();
  captureAnalyticsEvent(`home_screen_quick_action_click_${room}`);
  open('chat', { screen: room, params: {} });
};

export const ConsultationRooms = () => {
  const { i18n } = useI18n();
  return (
    <View style={styles.section}>
      <SectionTitle text={i18n.t('texts.ai_consultation_room')} hasStar />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {ROOMS.map(({ doctor, room }) => (
          <Pressable
            key={room}
            role="link"
            style={palePressed(styles.card)}
            onPressIn={() => preload('chat')}
            onPress={() => enter(room)}
          >
            <LinearGradient colors={gradientIndoConsultation} useAngle angle={90} style={styles.ring}>
              <View style={styles.disc}>
                <DoctorPortrait doctor={doctor} size={moderateScale(80)} />
              </View>
            </LinearGradient>
            <Text text={i18n.t(`texts.${doctor}`)} weight="medium" textAlign="center" style={styles.name} />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
};

const { fillLight, gradientIndoConsultation } = LightTheme.colors;

const round = (size: number) =>
  ({ width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' }) as const;

const styles = StyleSheet.create({
  section: { marginBottom: 48 },
  row: { gap: 12, paddingHorizontal: 16 },
  card: { width: moderateScale(100), alignItems: 'center', gap: 8 },
  ring: round(moderateScale(91)),
  disc: { ...round(moderateScale(88)), backgroundColor: fillLight },
  name: { fontSize: moderateScale(13), lineHeight: moderateScale(18) },
});
