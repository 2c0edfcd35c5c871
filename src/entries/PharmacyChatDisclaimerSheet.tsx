import type { Ref } from 'react';
import { usePharmacyChat } from '@/api/pharmacy/usePharmacyChat';
import { pushRoute } from '@/base/routes/navigation';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { useVisit } from '@/elements/visit/VisitProvider';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';
import { PharmacyDisclaimer } from './PharmacyDisclaimer';

const Disclaimer = () => {
  const { mutateAsync: startChat } = usePharmacyChat();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  const showError = useShowError();

  const accept = async () => {
    try {
      const { access_url: url } = await startChat({ disclaimer_accepted: true });
      visit.close(() => pushRoute('pharmacy_chat', { screen: 'details', params: { url } }));
    } catch (error) {
      visit.close();
      showError(error);
    }
  };
  return <PharmacyDisclaimer isBusy={isBusy} onAccept={() => run(accept)} />;
};

export const PharmacyChatDisclaimerSheet = ({ ref }: { ref: Ref<BottomSheetRef> }) => (
  <BottomSheet ref={ref}>
    <Disclaimer />
  </BottomSheet>
);
