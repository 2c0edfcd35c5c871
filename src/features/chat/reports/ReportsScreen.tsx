import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAlreadyExplained } from '@/api/client/writeOnce';
import { readDeviceSession } from '@/api/session/deviceSession';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useMiniAppPageTrigger, useOneSignalPageTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { FloatingActionButton } from '@/elements/FloatingActionButton';
import { PlainList } from '@/elements/lists/PlainList';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import type { Visit } from '@/elements/visit/createVisit';
import { WhenLoaded } from '@/elements/WhenLoaded';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';
import { SheetGradient } from '@/elements/windows/SheetGradient';
import { ToolHeader } from '@/mini-app-shared/ToolHeader';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { AttachmentSheet } from '../sheet/AttachmentSheet';
import type { ReportFile } from '../sheet/attachments';
import { createRoom } from './api/createRoom';
import { deleteRoom } from './api/deleteRoom';
import { useReportRooms } from './api/useReportRooms';
import { NoReports } from './NoReports';
import { ReadingModal } from './ReadingModal';
import { ReportRoomCard } from './ReportRoomCard';

const NAME = 'medical_record_analyzer';
const PROPERTIES = { screen_name: NAME, screen_type: 'mini_app', mini_app: NAME };

/** The service knows users only by their phone's id. */
const getDeviceId = async () => {
  const { id } = await readDeviceSession();
  if (!id) throw new Error('The phone has no id');
  return id;
};

const openRoom = (channel_url: string, initialFile?: ReportFile) =>
  openRoute('chat', { screen: 'ehr', params: { channel_url, initialFile } });

/** The medical reports that the assistant has read on this phone, with a button to add another. */
export const ReportsScreen = () => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const { paddingBottom } = useBottomPadding();
  const rooms = useReportRooms();
  const { run, isBusy } = useOneAtATime();
  const showError = useShowError();
  const [beingRead, setBeingRead] = useState<ReportFile>();
  const [beingDeleted, setBeingDeleted] = useState<string>();
  const sheet = useRef<BottomSheetRef>(null);
  useScreenEvent(NAME);
  useOneSignalPageTrigger(NAME);
  useMiniAppPageTrigger('ehr_analyzer');

  const add = () => {
    captureAnalyticsEvent('medical_record_analyzer_session_start_new');
    sheet.current?.present();
  };

  /** If the window is closed before the chat exists, the report isn't sent. */
  const read = async (visit: Visit, file: ReportFile) => {
    try {
      const channel_id = await createRoom(await getDeviceId(), visit);
      visit.close(() => openRoom(channel_id, file));
    } catch (error) {
      reportError(error);
      const showFailure = () => showAlert(i18n.t('texts.oops'), i18n.t('texts.something_went_wrong'));
      visit.close(isAlreadyExplained(error) ? undefined : showFailure);
    }
  };

  const remove = (channel_id: string) =>
    run(async () => {
      setBeingDeleted(channel_id);
      try {
        await deleteRoom(await getDeviceId(), channel_id);
        captureAnalyticsEvent('medical_record_analyzer_session_delete_success', { chatroom_id: channel_id });
      } catch (error) {
        showError(error, i18n.t('texts.error'), i18n.t('texts.error_failed_delete_chat'));
      }
    });

  const askToRemove = (channel_id: string) =>
    showAlert(i18n.t('texts.delete_chat'), i18n.t('texts.action_can_not_be_undone'), [
      { text: i18n.t('buttons.cancel_no'), style: 'cancel' },
      { text: i18n.t('buttons.delete_now'), style: 'destructive', onPress: () => remove(channel_id) },
    ]);

  const enter = (channel_id: string) => {
    captureAnalyticsEvent('medical_record_analyzer_session_start_existing', { chatroom_id: channel_id });
    openRoom(channel_id);
  };

  return (
    <ShareableScreen
      screenName={NAME}
      code="report_analyzer"
      title={i18n.t('texts.share_medical_record_analyzer_promo_text')}
      useImageTrim="half"
      variant="mini_app"
    >
      <SheetGradient />
      <ToolHeader title={i18n.t('texts.report_analyzer')} />
      <WhenLoaded query={rooms}>
        {(items) => (
          <PlainList
            data={items}
            keyExtractor={({ channel_id }) => channel_id}
            renderItem={({ item }) => (
              <ReportRoomCard
                room={item}
                isBeingDeleted={isBusy && item.channel_id === beingDeleted}
                disabled={isBusy}
                onPress={() => enter(item.channel_id)}
                onLongPress={() => askToRemove(item.channel_id)}
              />
            )}
            ListEmptyComponent={<NoReports />}
            contentContainerStyle={[styles.list, { paddingBottom: paddingBottom + 100 }]}
          />
        )}
      </WhenLoaded>
      <FloatingActionButton
        aria-label={i18n.t('texts.choose_health_report_upload_method')}
        offset={bottom + 16}
        onPress={add}
      />
      <AttachmentSheet
        ref={sheet}
        isForReport
        title={i18n.t('texts.choose_health_report_upload_method')}
        cameraHint={i18n.t('texts.open_camera_to_capture_ehr')}
        onChoose={(file, source) => setBeingRead({ ...file, source })}
      />
      <ReadingModal
        {...(beingRead ? { visible: true, report: beingRead } : { visible: false })}
        read={read}
        onClose={() => setBeingRead(undefined)}
      />
      <PostHogScreenShot properties={PROPERTIES} />
    </ShareableScreen>
  );
};

const styles = StyleSheet.create({ list: { flexGrow: 1, gap: 12, padding: 16 } });
