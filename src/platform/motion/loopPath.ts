/** Where something stands at a moment of its round, from where it is drawn. */
export type LoopStep = { x?: number; y?: number; scale?: number; opacity?: number };

export type LoopPath = (progress: number) => LoopStep;

const SAMPLES = 48;

/** The moments of a round, the first and the last included: both hosts run it beside the script. */
export const sampleLoopPath = (path: LoopPath) =>
  Array.from({ length: SAMPLES + 1 }, (_, index) => {
    const at = index / SAMPLES;
    return { at, x: 0, y: 0, scale: 1, opacity: 1, ...path(at) };
  });
