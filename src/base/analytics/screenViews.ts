import { logFirebaseEvent } from './firebaseEvents';

export const logScreenView = ({ screen_name }: { screen_name?: string }) => {
  if (screen_name) logFirebaseEvent({ event: 'screen_view', value: { screen_name } });
};
