import { type ReactNode, useEffect, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { VisitProvider } from '@/elements/visit/VisitProvider';
import { ToolPage } from '@/health/ToolPage';

type Props = {
  /** Its word in events. */
  name: string;
  /** Its word in the page's own events, if not the same. */
  page?: string;
  children: (userId: string, startAgain: () => void) => ReactNode;
};

/** Each try, from the first photo on, is a visit: who starts again leaves behind what was begun. */
export const ScannerTool = ({ name, page = name, children }: Props) => {
  const [turn, setTurn] = useState(0);
  useEffect(() => {
    captureAnalyticsEvent(`face_skin_scanner_${name}_view`);
  }, [name]);
  return (
    <ToolPage tool="face_skin_scanner" page={page}>
      {(userId) => <VisitProvider key={turn}>{children(userId, () => setTurn(turn + 1))}</VisitProvider>}
    </ToolPage>
  );
};
