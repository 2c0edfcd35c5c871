import { squareInFrame, squareInMiddle } from './photoSquares';

test.each([
  ['a photo wider than the window', { width: 2722, height: 3629 }, { width: 400, height: 800 }, 1815],
  ['a photo taller than the window', { width: 1000, height: 3000 }, { width: 800, height: 1200 }, 500],
  ['a window narrower than the frame', { width: 900, height: 1200 }, { width: 390, height: 844 }, 569],
  ['a frame wider than the photo', { width: 600, height: 1300 }, { width: 390, height: 844 }, 600],
])('crops a photo to the camera’s frame: %s', (_, photo, window, side) => {
  const { x, y, side: found } = squareInFrame(photo, window);
  expect(found).toBe(side);
  expect([x, y]).toEqual([Math.round((photo.width - side) / 2), Math.round((photo.height - side) / 2)]);
});

test('crops a photo from the gallery to its middle', () => {
  expect(squareInMiddle({ width: 3000, height: 2000 })).toEqual({ x: 500, y: 0, side: 2000 });
});
