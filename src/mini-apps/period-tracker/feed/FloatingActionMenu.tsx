import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { FloatingActionButton } from '@/elements/FloatingActionButton';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Modal } from '@/elements/windows/Modal';
import { TrackerDrawing, type TrackerDrawingName } from '../TrackerDrawing';

type Actions = {
  onAddLog: () => void;
  onSettings: () => void;
  onAnalyzeDischarge: () => void;
  /** Opens the AI assistant, not a chat with a doctor. */
  onChatWithGynecologist: () => void;
};

type Item = { act: keyof Actions; drawing: TrackerDrawingName; event: string; title: TextKey; subtitle: TextKey };

const ITEMS = [
  {
    act: 'onAddLog',
    drawing: 'addLog',
    event: 'add_log',
    title: 'period_tracker.home.add_log',
    subtitle: 'period_tracker.home.add_log_subtitle',
  },
  {
    act: 'onSettings',
    drawing: 'settings',
    event: 'settings',
    title: 'period_tracker.settings.title',
    subtitle: 'period_tracker.home.settings_subtitle',
  },
  {
    act: 'onAnalyzeDischarge',
    drawing: 'analyzeDischarge',
    event: 'analyze_discharge',
    title: 'period_tracker.home.analyze_discharge_title',
    subtitle: 'period_tracker.home.analyze_discharge_subtitle',
  },
  {
    act: 'onChatWithGynecologist',
    drawing: 'assistant',
    event: 'ruvo_ai_health_assistant',
    title: 'period_tracker.home.ruvo_ai_title',
    subtitle: 'period_tracker.home.ruvo_ai_subtitle',
  },
] as const satisfies Item[];

const ABOVE_EDGE = 36;

/** The plus button over the feed, and the menu that it opens. */
export const FloatingActionMenu = (actions: Actions) => {
  const { i18n, t } = useI18n('period_tracker');
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);

  const open = () => {
    captureAnalyticsEvent('period_tracker_feed_action_menu_button_click');
    captureAnalyticsEvent('period_tracker_action_menu_view');
    setOpen(true);
  };
  const choose = ({ act, event }: (typeof ITEMS)[number]) => {
    captureAnalyticsEvent(`period_tracker_action_menu_${event}_click`);
    setOpen(false);
    actions[act]();
  };

  const title = t('home.fab_menu_title');
  return (
    <>
      <FloatingActionButton aria-label={title} offset={ABOVE_EDGE + bottom} onPress={open} />
      <Modal visible={isOpen} title={title} onRequestClose={() => setOpen(false)}>
        <View style={styles.cards}>
          {ITEMS.map((item) => (
            <Pressable
              key={item.act}
              role="button"
              style={({ pressed }) => [styles.card, pressed && styles.pressed]}
              onPress={() => choose(item)}
            >
              <TrackerDrawing name={item.drawing} size={PICTURE} />
              <Text text={i18n.t(item.title)} weight="semibold" textAlign="center" numberOfLines={2} />
              <Text text={i18n.t(item.subtitle)} size="xs" variant="secondary" textAlign="center" numberOfLines={4} />
            </Pressable>
          ))}
        </View>
      </Modal>
    </>
  );
};

const PICTURE = moderateScale(56);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16 },
  card: {
    // Two to a row.
    flexBasis: '40%',
    flexGrow: 1,
    alignItems: 'center',
    gap: 6,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.periodTrackerBorderLight,
    backgroundColor: colors.periodTrackerBackground,
  },
  pressed: { opacity: 0.5 },
});
