type Frame = { filename?: string; module?: string; function?: string };

/** The part of a report that is needed here. */
type Report = {
  exception?: { values?: { mechanism?: { type?: string }; stacktrace?: { frames?: Frame[] } }[] };
};

/** Whether a frame is in the app's own code, and not in a package, the JavaScript engine or the system. */
const isOwn = ({ filename = '' }: Frame) =>
  /\.(bundle|[jt]sx?)$/.test(filename) && !/node_modules|InternalBytecode/.test(filename);

const isOfChat = ({ filename = '' }: Frame) => filename.includes('@sendbird/chat');

const isOfAnimations = ({ module = '', function: name = '' }: Frame) =>
  /swmansion.worklets|worklets::/.test(module + name);

/** Whether an error is in the chat SDK alone, or the app hangs in the animation library alone: we can't fix those. */
export const isThirdPartyCrash = ({ exception }: Report) => {
  const [{ mechanism, stacktrace } = {}] = exception?.values ?? [];
  const frames = stacktrace?.frames ?? [];
  if (frames.some(isOwn)) return false;
  const isHang = mechanism?.type === 'AppHang' || mechanism?.type === 'AppExitInfo';
  return frames.some(isOfChat) || (isHang && frames.some(isOfAnimations));
};
