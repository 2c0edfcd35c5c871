import { beautyTreatments } from './beauty';
import { dentalTreatments } from './dental';
import { healthTreatments } from './health';
import { surgeryTreatments } from './surgery';

export const treatments = { ...dentalTreatments, ...beautyTreatments, ...healthTreatments, ...surgeryTreatments };

export type TreatmentKey = keyof typeof treatments;
