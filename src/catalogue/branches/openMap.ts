import { reportError } from '@/platform/errorReports/reportError';
import { openLink } from '@/platform/links/links';

type Position = { lat?: number; lng?: number };

export const hasPosition = ({ lat, lng }: Position) => Boolean(lat && lng);

/** Shows a place in Google Maps: in its app where there is one, else in the browser. */
export const openMap = async ({ lat, lng }: Position) => {
  if (!hasPosition({ lat, lng })) return;
  // Without a map app and a browser there is nothing to show it in.
  await openLink(`https://www.google.com/maps/search/?api=1&query=${lat},${lng}`).catch(reportError);
};
