import { isWantedReport } from './isWantedReport';

const CHAT = { filename: 'app:///node_modules/@sendbird/chat/lib.js' };
const OWN = { filename: 'app:///src/features/chat/ChatStack.tsx' };
const ENGINE = { filename: 'InternalBytecode.js' };
const ANIMATION = { filename: 'AndroidUIScheduler.kt', module: 'com.swmansion.worklets.AndroidUIScheduler' };

test.each([
  ['an error without frames', 'generic', [], true],
  ['an error inside the chat client', 'generic', [CHAT, ENGINE], false],
  ['the same, called by our code', 'generic', [OWN, CHAT], true],
  ['a hang inside the animation runtime', 'AppHang', [ANIMATION], false],
  ['an exit inside the animation runtime', 'AppExitInfo', [ANIMATION, ENGINE], false],
  ['a hang that our code started', 'AppHang', [OWN, ANIMATION], true],
  ['an error of the animation runtime that is no hang', 'generic', [ANIMATION], true],
])('%s', (_, type, frames, isWanted) => {
  expect(isWantedReport({ exception: { values: [{ mechanism: { type }, stacktrace: { frames } }] } })).toBe(isWanted);
});
