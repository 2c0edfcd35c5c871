import { ToolPage } from '@/health/ToolPage';
import { BirthForm } from './BirthForm';

export const PersonalReadingScreen = () => (
  <ToolPage tool="spiritual_wellness" page="personal_reading" isShareable={false}>
    {(userId) => <BirthForm userId={userId} />}
  </ToolPage>
);
