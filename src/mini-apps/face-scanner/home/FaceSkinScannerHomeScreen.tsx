import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { usePullToRefresh } from '@/elements/lists/usePullToRefresh';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { ToolAction } from '@/mini-app-shared/ToolAction';
import { ToolHeader } from '@/mini-app-shared/ToolHeader';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import { reportError } from '@/platform/errorReports/reportError';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import { Disclaimer } from '../features/Disclaimer';
import { FaceSkinScannerSettingsScreen } from '../settings/FaceSkinScannerSettingsScreen';
import { FeatureGrid } from './FeatureGrid';
import { HeroSection } from './HeroSection';

type Props = {
  userId: string;
  openFeature: (name: string, route: keyof FaceSkinScannerStackParams) => void;
};

const Home = ({ userId, openFeature }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  const bottom = useBottomPadding();
  const [areSettingsOpen, setSettingsOpen] = useState(false);

  const refreshCredits = () => faceSkinScannerApiClient.checkCredits({ userId }).catch(reportError);
  useFocusEffect(() => {
    refreshCredits();
  });
  const refreshControl = usePullToRefresh(refreshCredits);

  const openSettings = () => {
    captureAnalyticsEvent('face_skin_scanner_settings_click');
    captureAnalyticsEvent('face_skin_scanner_settings_view');
    setSettingsOpen(true);
  };

  return (
    <View style={styles.page}>
      <ToolHeader title={t('title')}>
        <ToolAction icon="settings" onPress={openSettings} />
      </ToolHeader>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={refreshControl}
        style={styles.page}
        contentContainerStyle={[styles.content, bottom]}
      >
        <HeroSection onPress={() => openFeature('skin_analysis', 'single_scan')} />
        <Heading text={t('more_features')} style={styles.title} />
        <FeatureGrid onPress={openFeature} />
        <Disclaimer text={t('disclaimer')} />
      </ScrollView>
      <FaceSkinScannerSettingsScreen
        visible={areSettingsOpen}
        userId={userId}
        onDataDeleted={refreshCredits}
        onClose={() => setSettingsOpen(false)}
      />
    </View>
  );
};

export const FaceSkinScannerHomeScreen = ({
  navigation,
}: NativeStackScreenProps<FaceSkinScannerStackParams, 'home'>) => {
  useEffect(() => {
    captureAnalyticsEvent('face_skin_scanner_home_view');
  }, []);

  const openFeature = (name: string, route: keyof FaceSkinScannerStackParams) => {
    captureAnalyticsEvent('face_skin_scanner_feature_click', { feature_name: name });
    navigation.navigate(route);
  };

  return <ToolPage tool="face_skin_scanner">{(userId) => <Home userId={userId} openFeature={openFeature} />}</ToolPage>;
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.faceSkinScannerBackground },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: moderateScale(24) },
  title: { marginTop: 12 },
});
