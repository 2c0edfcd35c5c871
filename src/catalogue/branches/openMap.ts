import { reportError } from '@/platform/errorReports/reportError';
import { openLink } from '@/platform/links/links';

type Position = { lat?: number; lng?: number };

export const hasPosition = ({ lat, lng }: Position) => Boolean(lat && lng);

/** Opens a position in the Google Maps app, or else in the browser. */
export const openMap = async ({ lat, lng }: Position) => {
  if (!hasPosition({ lat, lng })) return;
  // Fails on a phone with neither a map app nor a browser.
  await openLink(`https://www.google.com/maps/search/?api=1&query=${lat},${lng}`).catch(reportError);
};
