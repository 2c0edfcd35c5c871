import { type Ref, useImperativeHandle, useRef } from 'react';
import { usePharmacyChat } from '@/api/pharmacy/usePharmacyChat';
import { push } from '@/base/routes/moves';
import { BottomSheet, type BottomSheetRef } from '@/elements/BottomSheet';
import { reportError } from '@/platform/errorReports/reportError';
import { PharmacyDisclaimer } from './PharmacyDisclaimer';
import { pharmacyConsent } from './pharmacyConsent';

export type PharmacyChatDisclaimerSheetRef = { open: () => void; close: () => void };

/** One opening of the sheet: an answer that comes after it was closed belongs to no one. */
type Opening = { isAccepted?: boolean; url?: string };

export const PharmacyChatDisclaimerSheet = ({ ref }: { ref?: Ref<PharmacyChatDisclaimerSheetRef> }) => {
  const sheet = useRef<BottomSheetRef>(null);
  const opening = useRef<Opening>({});
  const { mutateAsync: startChat, isPending } = usePharmacyChat();

  const open = () => sheet.current?.present();
  const close = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({ open, close }), []);

  const accept = async () => {
    const mine = opening.current;
    if (mine.isAccepted) return;
    mine.isAccepted = true;
    try {
      mine.url = (await startChat({ disclaimer_accepted: true })).access_url;
      pharmacyConsent.give();
    } catch (error) {
      reportError(error);
      // Nothing opens then; the entry can be pressed again.
    }
    if (mine === opening.current) close();
  };

  const afterClosing = () => {
    const { url } = opening.current;
    opening.current = {};
    if (url) push('pharmacy_chat', { screen: 'details', params: { url } });
  };

  return (
    <BottomSheet ref={sheet} onDismiss={afterClosing}>
      <PharmacyDisclaimer isBusy={isPending} onAccept={accept} />
    </BottomSheet>
  );
};
