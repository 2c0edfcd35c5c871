import type { AlertPlace } from '../api/airClient';

type Steps = {
  /** Asked for only where there is something to watch. */
  readPlace?: () => Promise<AlertPlace>;
  /** Whether the same person still uses the app: reading the place may take a while. */
  isHere: () => boolean;
  keep: () => Promise<boolean>;
  /** Tells the service that sends the alerts; whether it has them now. */
  send: (place: AlertPlace | undefined) => Promise<boolean>;
  /** What the service can do without. */
  sendRest: (place: AlertPlace | undefined) => Promise<unknown>;
};

type SaveOutcome = 'left' | 'not_kept' | 'only_here' | 'saved';

/** Nothing counts as saved that no alert would come of. */
export const saveAlerts = async ({ readPlace, isHere, keep, send, sendRest }: Steps) => {
  const place = await readPlace?.();
  const end = (outcome: SaveOutcome) => ({ outcome, place });
  if (!isHere()) return end('left');
  const isKept = await keep();
  const isSent = await send(place);
  await sendRest(place);
  if (!isHere()) return end('left');
  return end(!isKept ? 'not_kept' : !isSent ? 'only_here' : 'saved');
};
