import type { SandboxEvents } from './sandboxEvents';

let stream: EventSource | undefined;

/** Listens to the sandbox. If the page isn't served by a sandbox, no event ever arrives. */
export const onSandboxEvent = <Name extends keyof SandboxEvents>(
  name: Name,
  listener: (event: SandboxEvents[Name]) => void,
) => {
  stream ??= new EventSource('/sandbox/live');
  const source = stream;
  const handle = ({ data }: MessageEvent<string>) => listener(JSON.parse(data));
  source.addEventListener(name, handle);
  return () => source.removeEventListener(name, handle);
};
