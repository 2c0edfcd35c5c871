const scalingOn = (width: number, height: number) => {
  jest.resetModules();
  jest.doMock('@/base/config', () => ({ DEVICE_WIDTH: width, DEVICE_HEIGHT: height }));
  return jest.requireActual<typeof import('./scaling')>('./scaling');
};

test.each([
  [390, 844, 14, 14],
  [360, 800, 14, 13.4615],
  [800, 360, 14, 13.4615],
  [430, 932, 48, 50.4615],
])('in a window of %s x %s, a size of %s is scaled to %s', (width, height, size, scaled) => {
  expect(scalingOn(width, height).moderateScale(size)).toBeCloseTo(scaled, 4);
});
