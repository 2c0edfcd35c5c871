/*
 * Checks with small made-up stack traces which errors are dropped as third-party: one frame of the
 * app's own code is enough to keep a report.
 */
import { isThirdPartyCrash } from './isThirdPartyCrash';

const own = { filename: 'app:///index.android.bundle' };
const chat = { filename: 'app:///node_modules/@sendbird/chat/index.js' };
/**
 * Ends in .js like the app's own files, yet must not count as one, or the first case would be
 * kept.
 */
const engine = { filename: '/InternalBytecode.js' };
const system = { filename: 'Looper.java', module: 'android.os.Looper' };
const animations = { filename: 'AndroidUIScheduler.kt', module: 'com.swmansion.worklets.AndroidUIScheduler' };

// The same two animation frames appear with both mechanisms, since only a hang there is dropped.
test.each([
  ['the chat SDK alone', 'generic', [chat, engine], true],
  ['the chat SDK, called by the app', 'generic', [own, chat], false],
  ['another package', 'generic', [{ filename: 'app:///node_modules/zod/index.js' }], false],
  ['the animation library, which hangs', 'AppHang', [system, animations], true],
  ['the animation library, which throws', 'generic', [system, animations], false],
  ['the system, which hangs', 'AppHang', [system], false],
  ['an unknown place', 'AppHang', undefined, false],
])('tells whether an error is only in third-party code: %s', (_, type, frames, expected) => {
  expect(isThirdPartyCrash({ exception: { values: [{ mechanism: { type }, stacktrace: { frames } }] } })).toBe(
    expected,
  );
});
