import { isThirdPartyCrash } from './isThirdPartyCrash';

const own = { filename: 'app:///index.android.bundle' };
const chat = { filename: 'app:///node_modules/@sendbird/chat/index.js' };
const engine = { filename: '/InternalBytecode.js' };
const system = { filename: 'Looper.java', module: 'android.os.Looper' };
const animations = { filename: 'AndroidUIScheduler.kt', module: 'com.swmansion.worklets.AndroidUIScheduler' };

test.each([
  ['the chat’s package alone', 'generic', [chat, engine], true],
  ['the chat’s package, called by the app', 'generic', [own, chat], false],
  ['another package', 'generic', [{ filename: 'app:///node_modules/zod/index.js' }], false],
  ['the animations, which hang', 'AppHang', [system, animations], true],
  ['the animations, which fail', 'generic', [system, animations], false],
  ['the system, which hangs', 'AppHang', [system], false],
  ['nobody knows where', 'AppHang', undefined, false],
])('an error in %s', (_, type, frames, expected) => {
  expect(isThirdPartyCrash({ exception: { values: [{ mechanism: { type }, stacktrace: { frames } }] } })).toBe(
    expected,
  );
});
