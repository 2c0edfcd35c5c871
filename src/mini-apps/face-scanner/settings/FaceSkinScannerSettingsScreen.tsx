import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { roundTop } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { HistoryTab } from '../history/HistoryTab';
import { GeneralTab } from './GeneralTab';
import { ScannerSheet } from './ScannerSheet';

const TABS = [
  { name: 'general', icon: 'settings' },
  { name: 'history', icon: 'clockOutlinesAlt' },
] as const;

type Props = {
  visible: boolean;
  userId: string;
  onClose: () => void;
  /** Called when the user has closed the message that their data was deleted. */
  onDataDeleted: () => void;
};

/** The window with the settings and the history. It opens with the tab that was last used, and loads its data again. */
export const FaceSkinScannerSettingsScreen = ({ visible, userId, onClose, onDataDeleted }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  const bottom = useBottomPadding();
  const [chosen, setChosen] = useState<(typeof TABS)[number]['name']>('general');

  const finishDeletion = () => {
    onDataDeleted();
    onClose();
  };

  return (
    <ScannerSheet
      visible={visible}
      title={t('settings_title')}
      picture="settings.png"
      scrollStyle={styles.panel}
      contentStyle={[styles.content, bottom]}
      onClose={onClose}
    >
      <View role="tablist" style={styles.tabs}>
        {TABS.map(({ name, icon }) => {
          const isChosen = name === chosen;
          return (
            <Pressable
              key={name}
              role="tab"
              aria-selected={isChosen}
              style={[styles.tab, isChosen && styles.chosen]}
              onPress={() => {
                captureAnalyticsEvent('face_skin_scanner_settings_tab_change', { tab: name });
                setChosen(name);
              }}
            >
              <Icon name={icon} size={18} color={isChosen ? colors.faceSkinScannerBlue : colors.textSecondary} />
              <Text
                text={t(`settings_tab_${name}`)}
                weight={isChosen ? 'semibold' : 'medium'}
                style={{ color: isChosen ? colors.faceSkinScannerBlue : colors.textSecondary }}
              />
            </Pressable>
          );
        })}
      </View>
      {chosen === 'general' ? (
        <GeneralTab userId={userId} onDataDeleted={finishDeletion} />
      ) : (
        <HistoryTab userId={userId} />
      )}
    </ScannerSheet>
  );
};

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', ...roundTop(24), backgroundColor: colors.fillLight },
  content: { flexGrow: 1, gap: 24, paddingTop: 16 },
  tabs: { flexDirection: 'row', gap: 10 },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.faceSkinScannerCardBorder,
  },
  chosen: { borderColor: colors.faceSkinScannerBlue, backgroundColor: colors.faceSkinScannerBlueLight },
});
