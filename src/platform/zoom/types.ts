export type WheelZoom = {
  isReady: boolean;
  /** Called with the pointer's position in the view. */
  onStart: (x: number, y: number) => void;
  /** `factor` is relative to the size at the start. */
  onZoom: (factor: number) => void;
  onEnd: () => void;
};
