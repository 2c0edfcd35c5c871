import { ToolPage } from '@/health/ToolPage';
import { ZodiacHome } from './ZodiacHome';

export const SpiritualWellnessHomeScreen = () => (
  <ToolPage tool="spiritual_wellness">{(userId) => <ZodiacHome userId={userId} />}</ToolPage>
);
