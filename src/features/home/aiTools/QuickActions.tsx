import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { openRoute } from '@/base/routes/navigation';
import { isSpecialistAvailable, SPECIALIST_IDS, type SpecialistId } from '@/base/specialists';
import { useI18n } from '@/base/texts/useI18n';
import { haptics } from '@/elements/haptics';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Marquee } from '@/elements/Marquee';
import { PageLink } from '@/elements/PageLink';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** Each specialist has a chat of its own. */
const enter = (room: SpecialistId) => {
  haptics.softTap();
  captureAnalyticsEvent(`home_screen_quick_action_click_${room}`);
  openRoute('chat', { screen: room, params: {} });
};

const ROOMS = SPECIALIST_IDS.filter(isSpecialistAvailable);

export const QuickActions = ({ height }: { height: number }) => {
  const { i18n } = useI18n();
  if (ROOMS.length === 0) return null;
  return (
    <Marquee gap={GAP}>
      <View style={styles.row}>
        {ROOMS.map((room) => (
          <PageLink key={room} to="chat" style={[styles.action, { height }]} onPress={() => enter(room)}>
            <LinearGradient colors={['#DCEBFF', '#EBE2FF']} angle={90} style={StyleSheet.absoluteFill} />
            <Text text={i18n.t(`texts.ruvo_ai_${room}`)} size="xs" weight="medium" numberOfLines={1} />
            <View style={styles.disc}>
              <Icon name="arrowStrokeRight" size={8} variant="light" />
            </View>
          </PageLink>
        ))}
      </View>
    </Marquee>
  );
};

const GAP = 8;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 24,
    borderBottomRightRadius: 24,
    overflow: 'hidden',
  },
  disc: { ...disc(16), backgroundColor: colors.fillNavy },
});
