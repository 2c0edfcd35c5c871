import { ToolPage } from '@/health/ToolPage';
import { LastReading } from '../reading/LastReading';
import { lastPersonalReading } from '../reading/lastReadings';
import { PersonalReport } from './PersonalReport';

export const PersonalReadingReportScreen = () => (
  <ToolPage tool="spiritual_wellness" page="personal_reading_report">
    {(userId) => (
      <LastReading read={() => lastPersonalReading.read(userId)}>
        {(reading) => <PersonalReport userId={userId} reading={reading} />}
      </LastReading>
    )}
  </ToolPage>
);
