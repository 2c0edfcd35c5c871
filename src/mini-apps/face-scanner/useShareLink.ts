import type { TextOptions } from '@/base/texts/lookup';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { shareText } from '@/platform/share/share';
import { faceSkinScannerApiClient } from './api/faceSkinScannerApiClient';

type Result = {
  /** Without an id, an invitation to the scanner is shared instead. */
  id?: string;
  userId?: string;
  /** The values for the shared message. */
  facts: TextOptions;
  /** Called when the user agrees to create a link. */
  onConfirm?: () => void;
};

const WORDS = {
  analysis: {
    question: 'face_skin_scanner.single_scan_share_link_title',
    explanation: 'face_skin_scanner.single_scan_share_link_message',
    title: 'face_skin_scanner.share_results_title',
    message: 'face_skin_scanner.share_results_message',
    invitation: 'face_skin_scanner.lightbox_share_scan',
  },
  comparison: {
    question: 'face_skin_scanner.pk_share_title',
    explanation: 'face_skin_scanner.single_scan_share_link_message',
    title: undefined,
    message: 'face_skin_scanner.pk_share_results_message',
    invitation: 'face_skin_scanner.lightbox_share_comparison',
  },
} as const;

/** Shares a private link to a result. It is only created after the user has agreed. */
export const useShareLink = (type: keyof typeof WORDS) => {
  const { i18n, t } = useI18n('face_skin_scanner');
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  const { question, explanation, title, message, invitation } = WORDS[type];

  const send = async (id: string, { userId, facts }: Result) => {
    const heading = title && i18n.t(title);
    try {
      const { shareUrl: url } = await requireSuccess(faceSkinScannerApiClient.share({ type, id, userId }));
      if (visit.isInFront()) await shareText({ title: heading, message: i18n.t(message, { ...facts, url }) });
    } catch (error) {
      reportError(error);
      const words = t('error_share_failed');
      visit.runWhenInFront(() => (type === 'analysis' ? showAlert('Sharing Failed', words) : showAlert(words)));
    }
  };

  const shareLink = ({ id, ...result }: Result) => {
    // The button in the page's header can still be pressed.
    if (isBusy) return;
    if (!id) return run(() => shareText({ message: i18n.t(invitation) }));
    showAlert(i18n.t(question), i18n.t(explanation), [
      { text: i18n.t('buttons.cancel'), style: 'cancel' },
      {
        text: t('single_scan_generate_link'),
        onPress: () => {
          result.onConfirm?.();
          run(() => send(id, result));
        },
      },
    ]);
  };

  return { shareLink, isSharing: isBusy };
};
