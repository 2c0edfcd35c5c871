import { ProgressiveSections } from '@/elements/ProgressiveSections';
import { ConsultationRooms } from './ConsultationRooms';
import { HealthStore } from './HealthStore';

/** The sections below the health tools: AI doctors, and services on WhatsApp. */
export const HomeServices = () => (
  <ProgressiveSections initialCount={1}>
    <ConsultationRooms />
    <HealthStore />
  </ProgressiveSections>
);
