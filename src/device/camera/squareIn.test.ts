import { squareIn } from './squareIn';

test.each([
  [2000, 3000, 400, 800, { x: 250, y: 750, side: 1500 }],
  [1000, 3000, 400, 800, { x: 0, y: 1000, side: 1000 }],
  [1280, 720, 1280, 800, { x: 280, y: 0, side: 720 }],
])(
  'crops a photo of %d x %d to the square visible in a window of %d x %d',
  (width, height, windowWidth, windowHeight, square) => {
    expect(squareIn({ width, height }, { width: windowWidth, height: windowHeight })).toEqual(square);
  },
);
