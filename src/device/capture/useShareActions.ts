import type { RefObject } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { haptics } from '@/elements/haptics';
import { useToast } from '@/elements/toast/useToast';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { savePhoto } from '@/platform/capture/savePhoto';
import { reportError } from '@/platform/errorReports/reportError';
import { withTempFile } from '@/platform/files/withTempFile';
import { copyText } from '@/platform/share/copyText';
import { shareFile } from '@/platform/share/share';
import { hasAndroidMediaPermission } from '../permissions/hasAndroidMediaPermission';
import { fileNameOf } from './fileNameOf';
import type { ScreenshotViewRef } from './ScreenshotView';

type Options = {
  card: RefObject<ScreenshotViewRef | null>;
  url?: string;
  name: string;
  screenName: string;
  close: () => void;
  onSharingChange?: (isSharing: boolean) => void;
  /** Shows a toast on the page, once the sheet has closed. */
  showPageToast: (text: string) => void;
};

/** The sheet fades out before anything else opens. */
const FADE_OUT_MS = 350;

/** The actions for a shared card. Each closes the sheet, unless it fails before. */
export const useShareActions = ({ card, url, name, screenName, close, onSharingChange, showPageToast }: Options) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const toast = useToast();
  const saving = useOneAtATime();
  const copying = useOneAtATime();
  const sharing = useOneAtATime();

  const begin = (action: 'save_image' | 'copy_link' | 'more') => {
    captureAnalyticsEvent(`user_screenshot_modal_${action}`, { screen_name: screenName });
    haptics.softTap();
  };

  const leave = () => {
    close();
    return new Promise((done) => setTimeout(done, FADE_OUT_MS));
  };

  const takePicture = async () => {
    const uri = await card.current?.capture();
    if (!uri) throw new Error('The card could not be drawn');
    return uri;
  };

  const save = async () => {
    begin('save_image');
    if (!(await hasAndroidMediaPermission())) return;
    await withTempFile(await takePicture(), savePhoto);
    await leave();
    showPageToast(i18n.t('texts.image_saved_into_album'));
  };

  const copy = async (link: string) => {
    begin('copy_link');
    await copyText(link);
    await leave();
    showPageToast(i18n.t('texts.successfully_copied_link'));
  };

  const share = async () => {
    begin('more');
    const uri = await takePicture();
    await leave();
    await shareFile({ uri, title: name, name: `${fileNameOf(name)}.png`, mimeType: 'image/png' });
  };

  return {
    isBusy: saving.isBusy || copying.isBusy,
    save: () =>
      saving.run(() =>
        save().catch((error) => {
          reportError(error);
          visit.runWhenInFront(() => toast.show(i18n.t('permissions.gallery_blocked')));
        }),
      ),
    copy: url ? () => copying.run(() => copy(url).catch(reportError)) : undefined,
    share: () =>
      sharing.run(async () => {
        onSharingChange?.(true);
        await share().catch(reportError);
        onSharingChange?.(false);
      }),
  };
};
