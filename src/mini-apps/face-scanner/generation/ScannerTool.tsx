import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { ShareableScreenRef } from '@/device/capture/ShareableScreen';
import { Place } from '@/elements/visit/Place';
import { ToolPage } from '@/health/ToolPage';

type Props = {
  /** Its word in events. */
  name: string;
  /** In the page's reports, if not the same. */
  page?: string;
  children: (userId: string, startAgain: () => void) => ReactNode;
  ref?: Ref<ShareableScreenRef>;
};

/** Each try, from the first photo on, is a visit: who starts again leaves behind what was begun. */
export const ScannerTool = ({ name, page = name, children, ref }: Props) => {
  const [turn, setTurn] = useState(0);
  useEffect(() => {
    captureAnalyticsEvent(`face_skin_scanner_${name}_view`);
  }, [name]);
  return (
    <ToolPage ref={ref} tool="face_skin_scanner" page={page}>
      {(userId) => <Place key={turn}>{children(userId, () => setTurn(turn + 1))}</Place>}
    </ToolPage>
  );
};
