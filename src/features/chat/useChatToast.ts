import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { type ToastKind, useToast } from '@/elements/toast/useToast';
import { useVisit } from '@/elements/visit/VisitProvider';

/** Shows a toast as soon as the page is in front, and none once the user has left it. */
export const useChatToast = () => {
  const { i18n } = useI18n();
  const toast = useToast();
  const visit = useVisit();
  return (text: TextKey, type: ToastKind = 'danger') =>
    visit.runWhenInFront(() => toast.show(i18n.t(text) as string, { type }));
};
