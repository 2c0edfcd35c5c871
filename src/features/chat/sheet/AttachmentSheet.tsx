import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';
import { CloseButton } from '@/elements/windows/CloseButton';
import { MAX_FILE_BYTES } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import type { LocalFile } from '@/platform/files/types';
import { useChatToast } from '../useChatToast';
import { AttachmentPicture } from './AttachmentPicture';
import { type AttachmentSource, chooseAttachment } from './attachments';
import { ChatSheetItem } from './ChatSheetItem';

type Props = {
  ref: Ref<BottomSheetRef>;
  title?: string;
  /** Whether the choices are worded for a report, or for any file. */
  isForReport: boolean;
  /** Replaces the camera's subtitle. */
  cameraHint?: string;
  onChoose: (file: LocalFile, source: AttachmentSource) => unknown;
};

const SOURCES = ['camera', 'gallery', 'file'] as const;

const TITLES = {
  camera: ['buttons.take_photo', 'buttons.chat_upload_camera_photo'],
  gallery: ['buttons.upload_photo', 'buttons.chat_upload_photo_library'],
  file: ['buttons.upload_file', 'buttons.chat_upload_files'],
} as const;

const SUBTITLES = {
  camera: 'texts.open_camera_to_capture_photo',
  gallery: 'texts.choose_health_report',
  file: 'texts.pick_pdf_file_from_phone',
} as const;

const FAILURES = {
  camera: 'errors.open_camera',
  gallery: 'errors.open_photos',
  file: 'errors.open_files',
} as const;

const Header = ({ title }: { title: string }) => {
  const { close } = useVisit();
  return (
    <View style={styles.header}>
      <Heading text={title} size="lg" style={styles.title} />
      <CloseButton onPress={() => close()} />
    </View>
  );
};

/** Offers the camera, the gallery or a PDF. Each opens the phone's own picker. */
export const AttachmentSheet = ({ ref, title, isForReport, cameraHint, onChoose }: Props) => {
  const { i18n } = useI18n();
  const padding = useBottomPadding();
  const { run } = useOneAtATime();
  const showToast = useChatToast();
  const page = useVisit();

  const choose = (source: AttachmentSource) =>
    run(async () => {
      const file = await chooseAttachment[source]().catch((error) => {
        showToast(FAILURES[source]);
        return reportError(error);
      });
      page.throwIfEnded();
      if ((file?.size ?? 0) > MAX_FILE_BYTES) return showToast('errors.file_too_large');
      if (file) await onChoose(file, source);
    });

  return (
    <BottomSheet ref={ref} backgroundStyle={styles.background}>
      <View style={[styles.content, padding]}>
        {title && <Header title={title} />}
        {SOURCES.map((source) => (
          <ChatSheetItem
            key={source}
            title={i18n.t(TITLES[source][isForReport ? 0 : 1])}
            subtitle={(source === 'camera' && cameraHint) || i18n.t(SUBTITLES[source])}
            picture={<AttachmentPicture source={source} />}
            onPress={() => choose(source)}
          />
        ))}
      </View>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  background: { backgroundColor: colors.fillPrimary },
  content: { gap: 12, paddingTop: 28, paddingHorizontal: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
