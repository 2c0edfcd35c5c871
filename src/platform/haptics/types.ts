export type Haptic =
  | 'impactLight'
  | 'impactMedium'
  | 'soft'
  | 'selection'
  | 'notificationSuccess'
  | 'notificationWarning'
  | 'notificationError';
