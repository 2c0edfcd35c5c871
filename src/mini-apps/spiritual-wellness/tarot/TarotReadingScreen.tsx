import { useRef } from 'react';
import type { ShareableScreenRef } from '@/device/capture/ShareableScreen';
import { ToolPage } from '@/health/ToolPage';
import { LastReading } from '../reading/LastReading';
import { lastTarotReading } from '../reading/lastReadings';
import { TarotReport } from './TarotReport';

export const TarotReadingScreen = () => {
  const page = useRef<ShareableScreenRef>(null);
  return (
    <ToolPage ref={page} tool="spiritual_wellness" page="tarot_reading">
      {(userId) => (
        <LastReading read={() => lastTarotReading.read(userId)}>
          {(reading) => (
            <TarotReport userId={userId} reading={reading} closeShareSheet={() => page.current?.closeSheet()} />
          )}
        </LastReading>
      )}
    </ToolPage>
  );
};
