import { Sections } from '@/elements/Sections';
import { ConsultationRooms } from './ConsultationRooms';
import { HealthStore } from './HealthStore';

/** Below the tools: people to ask. */
export const HomeServices = () => (
  <Sections first={1}>
    <ConsultationRooms />
    <HealthStore />
  </Sections>
);
