/**
 * How far a generation seems to have come after some milliseconds: nobody can know, so it slows down towards 95 and
 * waits there for the answer. After `pace` milliseconds it stands at 60.
 */
export const progressAfter = (elapsed: number, pace: number) => Math.round(95 * (1 - Math.exp(-elapsed / pace)));
