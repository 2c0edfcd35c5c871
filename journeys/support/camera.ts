/** Fakes a camera that sees a coloured background with a square in the middle. Runs in the page. */
export const fakeCamera = ({ ground, square }: { ground: string; square: string }) => {
  const picture = Object.assign(document.createElement('canvas'), { width: 600, height: 800 });
  const context = picture.getContext('2d');
  setInterval(() => {
    if (!context) return;
    context.fillStyle = ground;
    context.fillRect(0, 0, 600, 800);
    context.fillStyle = square;
    context.fillRect(200, 300, 200, 200);
  }, 50);
  navigator.mediaDevices.getUserMedia = async () => picture.captureStream();
};
