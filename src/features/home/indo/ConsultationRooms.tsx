import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { openRoute } from '@/base/routes/navigation';
import { isSpecialistAvailable, type SpecialistId, specialists } from '@/base/specialists';
import { useI18n } from '@/base/texts/useI18n';
import { haptics } from '@/elements/haptics';
import { LinearGradient } from '@/elements/LinearGradient';
import { PageLink } from '@/elements/PageLink';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { DOCTORS, DoctorPortrait } from './DoctorPortrait';
import { SectionTitle } from './SectionTitle';

/** Each specialist has a chat of its own. */
const enter = (room: SpecialistId) => {
  haptics.buttonPress();
  captureAnalyticsEvent(`home_screen_quick_action_click_${room}`);
  openRoute('chat', { screen: room, params: {} });
};

const ROOMS = DOCTORS.filter(isSpecialistAvailable);

export const ConsultationRooms = () => {
  const { i18n } = useI18n();
  if (ROOMS.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle text={i18n.t('texts.ai_consultation_room')} hasStar />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {ROOMS.map((room) => (
          <PageLink key={room} to="chat" style={styles.card} onPress={() => enter(room)}>
            <LinearGradient colors={colors.gradientIndoConsultation} angle={90} style={styles.ring}>
              <View style={styles.disc}>
                <DoctorPortrait doctor={room} size={moderateScale(80)} />
              </View>
            </LinearGradient>
            <Text
              text={i18n.t(`texts.${specialists[room].doctor}`)}
              weight="medium"
              textAlign="center"
              style={styles.name}
            />
          </PageLink>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginBottom: 48 },
  row: { gap: 12, paddingHorizontal: 16 },
  card: { width: moderateScale(100), alignItems: 'center', gap: 8 },
  ring: disc(moderateScale(91)),
  disc: { ...disc(moderateScale(88)), backgroundColor: colors.fillLight },
  name: { fontSize: moderateScale(13), lineHeight: moderateScale(18) },
});
