export type WheelZoom = {
  isReady: boolean;
  /** Where the pointer is, from the view's corner. */
  onStart: (x: number, y: number) => void;
  /** Against the size at the start. */
  onZoom: (factor: number) => void;
  onEnd: () => void;
};
