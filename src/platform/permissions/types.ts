export type Permission =
  'location' | 'notifications' | 'camera' | 'microphone' | 'write_storage' | 'read_calendar' | 'write_calendar';

/** "denied" can be requested again, "blocked" can only be changed in the system's settings. */
export type PermissionResult = 'unavailable' | 'denied' | 'granted' | 'blocked';

/** Shown before the system's own question when the person has refused it once. */
export type Rationale = { title: string; message: string; buttonPositive: string; buttonNegative: string };
