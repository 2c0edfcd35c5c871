import { addBackHandler, handleBack, takeDepth } from './backHandlers';

test('asks the innermost handler first, and the next one only if it returns false', () => {
  const asked: string[] = [];
  const answers = { screen: true, sheet: true };
  const [screen, sheet] = [takeDepth(), takeDepth()];
  // Effects run from the inside out.
  const closeSheet = addBackHandler({
    depth: sheet,
    handle: () => {
      asked.push('sheet');
      return answers.sheet;
    },
  });
  const closeScreen = addBackHandler({
    depth: screen,
    handle: () => {
      asked.push('screen');
      return answers.screen;
    },
  });

  expect(handleBack()).toBe(true);
  answers.sheet = false;
  expect(handleBack()).toBe(true);
  closeSheet();
  expect(handleBack()).toBe(true);
  closeScreen();
  expect(handleBack()).toBe(false);
  expect(asked).toEqual(['sheet', 'sheet', 'screen', 'screen']);
});
