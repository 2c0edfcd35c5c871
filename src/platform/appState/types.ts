/**
 * The app's state; the phone's alerts wait until it is `active`.
 */
export type AppState = 'active' | 'background' | 'inactive';
