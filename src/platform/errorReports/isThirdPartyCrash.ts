type Frame = { filename?: string; module?: string; function?: string };

/** What a report tells of its error. */
type Report = {
  exception?: { values?: { mechanism?: { type?: string }; stacktrace?: { frames?: Frame[] } }[] };
};

/** A script of the app. Those of the packages and of the engine are none, nor is what the system runs. */
const isOwn = ({ filename = '' }: Frame) =>
  /\.(bundle|[jt]sx?)$/.test(filename) && !/node_modules|InternalBytecode/.test(filename);

const isOfChat = ({ filename = '' }: Frame) => filename.includes('@sendbird/chat');

const isOfAnimations = ({ module = '', function: name = '' }: Frame) =>
  /swmansion.worklets|worklets::/.test(module + name);

/** Whether an error lies in the chat's package alone, or the app hangs in nothing but the animations: nobody here can mend that. */
export const isThirdPartyCrash = ({ exception }: Report) => {
  const [{ mechanism, stacktrace } = {}] = exception?.values ?? [];
  const frames = stacktrace?.frames ?? [];
  if (frames.some(isOwn)) return false;
  const isHang = mechanism?.type === 'AppHang' || mechanism?.type === 'AppExitInfo';
  return frames.some(isOfChat) || (isHang && frames.some(isOfAnimations));
};
