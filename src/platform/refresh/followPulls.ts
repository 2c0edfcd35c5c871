type Point = { clientX: number; clientY: number };

type Pull = {
  /** Whether a pull may begin under this finger: not where there is still something to scroll back to. */
  mayBegin: (target: EventTarget | null) => boolean;
  /** How far the finger has come from where the pull began; 0 when it has let go. */
  onMove: (distance: number) => void;
  onRelease: (distance: number) => void;
};

/** Before it counts as a pull, and not as a press or a swipe to the side. */
const SLOP = 10;

/** What was under the mouse has been pulled, not pressed. The click comes at once or not at all. */
const skipClick = () => {
  const skip = (event: Event) => event.stopPropagation();
  window.addEventListener('click', skip, true);
  setTimeout(() => window.removeEventListener('click', skip, true));
};

/** Follows a finger or a mouse that pulls an element down. Returns what stops it. */
export const followPulls = (area: HTMLElement, { mayBegin, onMove, onRelease }: Pull) => {
  let start: Point | undefined;
  let distance = 0;

  const begin = (target: EventTarget | null, point: Point | undefined) => {
    start = mayBegin(target) ? point : undefined;
  };

  const move = (point: Point | undefined) => {
    if (!start || !point) return;
    const down = point.clientY - start.clientY;
    const aside = Math.abs(point.clientX - start.clientX);
    if (distance === 0 && Math.max(aside, Math.abs(down)) < SLOP) return;
    if (distance === 0 && down <= aside) {
      start = undefined;
      return;
    }
    distance = Math.max(1, down);
    onMove(distance);
  };

  const end = () => {
    const reached = distance;
    start = undefined;
    distance = 0;
    if (reached === 0) return;
    onMove(0);
    onRelease(reached);
  };

  const stop = new AbortController();
  const quiet = { passive: true, signal: stop.signal };
  area.addEventListener('touchstart', ({ target, touches }) => begin(target, touches[0]), quiet);
  area.addEventListener('touchmove', ({ touches }) => move(touches[0]), quiet);
  area.addEventListener('touchend', end, quiet);
  area.addEventListener('touchcancel', end, quiet);

  area.addEventListener('mousedown', (event) => begin(event.target, event), quiet);
  window.addEventListener('mousemove', move, quiet);
  const letGo = () => {
    if (distance > 0) skipClick();
    end();
  };
  window.addEventListener('mouseup', letGo, quiet);
  return () => stop.abort();
};
