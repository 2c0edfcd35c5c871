import { ToolPage } from '@/health/ToolPage';
import { LastReading } from '../reading/LastReading';
import { lastTarotReading } from '../reading/lastReadings';
import { TarotReport } from './TarotReport';

export const TarotReadingScreen = () => (
  <ToolPage tool="spiritual_wellness" page="tarot_reading">
    {(userId) => (
      <LastReading read={() => lastTarotReading.read(userId)}>
        {(reading) => <TarotReport userId={userId} reading={reading} />}
      </LastReading>
    )}
  </ToolPage>
);
