import { type ReactNode, useEffect, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { VisitProvider } from '@/elements/visit/VisitProvider';
import { ToolPage } from '@/mini-app-shared/ToolPage';

type Props = {
  /** The tool's name in analytics events. */
  name: string;
  /** The name for `ToolPage`, if it differs. */
  page?: string;
  children: (userId: string, startAgain: () => void) => ReactNode;
};

/** The page of a scanner tool. Each attempt is a visit: `startAgain` stops its work and begins a new one. */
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
