/*
 * Calculates the print and pixel sizes for each type of passport photo. An inch has 2.54 cm, so
 * 5.08 cm are 600 pixels, and 2.5 cm are 295 after rounding.
 */
import type { z } from 'zod';
import type { PassportPhotoSpecsSchema, PassportPhotoTypeSchema } from '@/mini-apps/face-scanner/api/transformSchemas';

/** Pixel sizes are for a print with 300 dpi. */
const paper = (width: number, height: number, background = 'White'): z.output<typeof PassportPhotoSpecsSchema> => ({
  printSize: `${width} × ${height} cm`,
  pixelWidth: Math.round((width / 2.54) * 300),
  pixelHeight: Math.round((height / 2.54) * 300),
  background,
});

/**
 * As a `Record` over the schema's types, it doesn't compile if a type lacks its sizes.
 */
export const passportPhotoSpecs: Record<z.output<typeof PassportPhotoTypeSchema>, ReturnType<typeof paper>> = {
  thai_id: paper(2.5, 3, 'Light blue'),
  thai_passport: paper(4, 6),
  thai_drivers: paper(2.5, 3),
  resume: paper(2.5, 3, 'Light gray'),
  japan_visa: paper(4.5, 4.5),
  korea_visa: paper(3.5, 4.5),
  china_visa: paper(3.3, 4.8),
  us_visa: paper(5.08, 5.08),
};
