import { ProgressiveSections } from '@/elements/ProgressiveSections';
import { ConsultationRooms } from './ConsultationRooms';
import { HealthStore } from './HealthStore';

/** Below the tools: people to ask. */
export const HomeServices = () => (
  <ProgressiveSections initialCount={1}>
    <ConsultationRooms />
    <HealthStore />
  </ProgressiveSections>
);
