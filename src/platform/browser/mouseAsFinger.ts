/** Makes a mouse behave like a finger: it swipes pictures instead of dragging them away, and a swipe is no click. */

/** In points: a longer movement is a swipe. */
const TAP = 10;

let start = { x: 0, y: 0 };

const begin = ({ clientX, clientY }: PointerEvent) => {
  start = { x: clientX, y: clientY };
};

const endSwipe = (event: MouseEvent) => {
  const distance = Math.hypot(event.clientX - start.x, event.clientY - start.y);
  // `detail` is 0 if a key was pressed.
  if (event.detail === 0 || distance <= TAP) return;
  event.stopPropagation();
  event.preventDefault();
};

// In the capture phase, before any other listener.
window.addEventListener('pointerdown', begin, true);
window.addEventListener('click', endSwipe, true);
window.addEventListener('dragstart', (event) => event.preventDefault());
