/** How a view is transformed at one moment of its loop. */
export type LoopStep = { x?: number; y?: number; scale?: number; opacity?: number };

export type LoopPath = (progress: number) => LoopStep;

const SAMPLES = 48;

/** The steps of one loop, as phone and browser both run it outside of JavaScript. */
export const sampleLoopPath = (path: LoopPath) =>
  Array.from({ length: SAMPLES + 1 }, (_, index) => {
    const at = index / SAMPLES;
    return { at, x: 0, y: 0, scale: 1, opacity: 1, ...path(at) };
  });
