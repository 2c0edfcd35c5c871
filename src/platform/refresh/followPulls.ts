type Point = { clientX: number; clientY: number };

type Pull = {
  /** Whether a pull may start here: not if there is something above to scroll to. */
  mayBegin: (target: EventTarget | null) => boolean;
  /** Called with the distance from the start of the pull, and with 0 when the finger is lifted. */
  onMove: (distance: number) => void;
  onRelease: (distance: number) => void;
};

/** In pixels: a shorter movement may still become a press or a swipe to the side. */
const SLOP = 10;

/** Suppresses the click of a mouse after a pull. It comes at once or not at all. */
const skipClick = () => {
  const skip = (event: Event) => event.stopPropagation();
  window.addEventListener('click', skip, true);
  setTimeout(() => window.removeEventListener('click', skip, true));
};

/** Tracks a finger or mouse that pulls an element down. Returns a function that stops it. */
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
  const options = { passive: true, signal: stop.signal };
  area.addEventListener('touchstart', ({ target, touches }) => begin(target, touches[0]), options);
  area.addEventListener('touchmove', ({ touches }) => move(touches[0]), options);
  area.addEventListener('touchend', end, options);
  area.addEventListener('touchcancel', end, options);

  area.addEventListener('mousedown', (event) => begin(event.target, event), options);
  window.addEventListener('mousemove', move, options);
  const letGo = () => {
    if (distance > 0) skipClick();
    end();
  };
  window.addEventListener('mouseup', letGo, options);
  return () => stop.abort();
};
