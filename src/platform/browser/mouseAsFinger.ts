/** A mouse plays a finger: it swipes a picture instead of carrying it away, and the end of a swipe presses nothing. */

/** In points: what moved further was no tap. */
const TAP = 10;

let start = { x: 0, y: 0 };

const begin = ({ clientX, clientY }: PointerEvent) => {
  start = { x: clientX, y: clientY };
};

const endSwipe = (event: MouseEvent) => {
  const distance = Math.hypot(event.clientX - start.x, event.clientY - start.y);
  // Without a pointer, the keyboard pressed.
  if (event.detail === 0 || distance <= TAP) return;
  event.stopPropagation();
  event.preventDefault();
};

// Before anything on the page hears of it.
window.addEventListener('pointerdown', begin, true);
window.addEventListener('click', endSwipe, true);
window.addEventListener('dragstart', (event) => event.preventDefault());
