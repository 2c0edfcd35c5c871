import { spawn } from 'node:child_process';
import type { BotMode, StoredChannel } from '../../sandbox/chat/chatState';
import type { FunctionName, ToolStates } from '../../sandbox/functions/functions';
import type { ListedOrder, ReservationUpdate } from '../../sandbox/shopControls';
import type { LoggedEvent, LoggedRequest, PlannedAnswer } from '../../sandbox/traffic';
import type { Country, World } from '../../sandbox/world/world';
import type { EndpointAlias } from '../../src/api/paths';
import type { SandboxEvents } from '../../src/platform/browser/sandboxEvents';
import { eventually } from './eventually';

/**
 * An endpoint's name: the marketplace's alias, a health tool's name and alias ("quiz/submitQuizData"), or for any other service
 * the method and path ("GET /api/v3/version").
 */
type ServiceName = EndpointAlias | FunctionName | `${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`;

const addressOf = (output: NodeJS.ReadableStream | null) =>
  new Promise<string>((found) => {
    let text = '';
    output?.on('data', (piece) => {
      text += piece;
      const [address] = /http:\/\/\S+(?=\n)/.exec(text) ?? [];
      if (address) found(address);
    });
  });

/** Starts a sandbox. Returns the calls that change its data and read the requests and events it has received. */
export const startSandbox = async ({ country = 'th', appDir }: { country?: Country; appDir?: string } = {}) => {
  const child = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
    env: { ...process.env, PORT: '0', ENV: country, ...(appDir ? { APP_DIR: appDir } : {}) },
    // With an IPC channel, the sandbox ends together with this process.
    stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
  });
  const ended = new Promise<never>((_, fail) => child.once('exit', () => fail(new Error('The sandbox ended.'))));
  ended.catch(() => {});
  const url = await Promise.race([addressOf(child.stdout), ended]);

  const call = async <Answer = unknown>(method: string, path: string, body?: unknown): Promise<Answer> => {
    const response = await fetch(`${url}/sandbox${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${method} /sandbox${path}: ${response.status} ${await response.text()}`);
    return response.json();
  };

  return {
    url,
    stop: () => {
      child.kill();
    },
    reset: () => call('POST', '/reset'),
    requests: (name?: ServiceName) =>
      call<LoggedRequest[]>('GET', name ? `/requests?name=${encodeURIComponent(name)}` : '/requests'),
    events: (service?: string) => call<LoggedEvent[]>('GET', service ? `/events?service=${service}` : '/events'),
    /** Replaces an endpoint's next response. Without a `status` or `body`, the real one is only delayed or lost. */
    answerNext: (name: ServiceName, answer: PlannedAnswer) => call('POST', '/answers', { name, ...answer }),
    /** From now on, one in `every` writes loses its response after the work is done, at any service. 0 ends this. */
    loseAnswers: (every: number) => call('PUT', '/losses', { every }),
    /** From now on, all services respond this much later, after the work is done. 0 ends this. */
    delayAnswers: (milliseconds: number) => call('PUT', '/lateness', { milliseconds }),
    setVersion: (version: Partial<World['version']>) => call('PATCH', '/version', version),
    setStore: (store: Partial<World['store']>) => call('PATCH', '/store', store),
    setHome: (home: Partial<World['home']>) => call('PATCH', '/home', home),
    changePackage: (id: number, fields: Partial<World['catalogue']['packages'][number]>) =>
      call('PATCH', `/packages/${id}`, fields),
    endCampaign: (id: number, endsAt: Date) => call('PUT', `/campaigns/${id}`, { endsAt }),
    changeBranch: (id: number, fields: Partial<World['catalogue']['branches'][number]>) =>
      call('PATCH', `/branches/${id}`, fields),
    /** The last code sent to this number. Waits for it, as the request may still be on its way. */
    lastCode: async (mobile: string) => {
      let code = '';
      await eventually(`${mobile} has a code`, async () => {
        code = await call<{ code: string }>('GET', `/codes/${mobile}`).then(
          (sent) => sent.code,
          () => '',
        );
        return code !== '';
      });
      return code;
    },
    revokeTokens: () => call('DELETE', '/sessions'),
    orders: () => call<ListedOrder[]>('GET', '/orders'),
    /** Sets how long the bank's page takes to confirm a payment. Then it leads back to the app. */
    setBank: (bank: World['bank']) => call('PATCH', '/bank', bank),
    /** The bank confirms or declines the newest order now. */
    settleNewestOrder: async (status: 'complete' | 'failed') => {
      const newest = (await call<ListedOrder[]>('GET', '/orders')).at(-1);
      return call('PUT', `/orders/${newest?.slug}`, { status });
    },
    /** The clinic answers the booking of a bought item, or of one step of its treatment. */
    setReservation: (itemSlug: string, reservation: ReservationUpdate) =>
      call('PUT', `/items/${itemSlug}/reservation`, reservation),
    /** Pays a step of a treatment, as if on another phone. */
    payStep: (itemSlug: string, stepId: number, amount: number) =>
      call('PUT', `/items/${itemSlug}/steps/${stepId}/payment`, { amount }),
    withdrawAddon: (packageId: number, addonId: number) => call('DELETE', `/packages/${packageId}/addons/${addonId}`),
    bills: () => call<World['walkIn']['bills']>('GET', '/bills'),
    appointmentRequests: () => call<World['walkIn']['appointmentRequests']>('GET', '/appointment-requests'),
    /** The state of a health tool's service: `(await sandbox.tool('quiz')).stored`. */
    tool: <Name extends keyof ToolStates>(name: Name) => call<ToolStates[Name]>('GET', `/tools/${name}`),
    changeTool: <Name extends keyof ToolStates>(name: Name, fields: Partial<ToolStates[Name]>) =>
      call<ToolStates[Name]>('PATCH', `/tools/${name}`, fields),
    /** The chat service's channels, by application. */
    chats: () => call<Record<string, StoredChannel[]>>('GET', '/chat'),
    /** How the assistant answers from now on: after `delay` milliseconds, and `pace` milliseconds for each part. */
    setChat: (chat: Partial<{ mode: BotMode; delay: number; pace: number }>) => call('PATCH', '/chat', chat),
    /** The assistant sends a message to the newest channel, or with `isUpdate` changes its last one. */
    letAssistantSay: (app: string, words: { text: string; isAgent?: boolean; isUpdate?: boolean }) =>
      call('POST', `/chat/${app}/messages`, words),
    changeChatChannel: (app: string, channel: Partial<Pick<StoredChannel, 'isFrozen' | 'mutedUserIds'>>) =>
      call('PATCH', `/chat/${app}/channel`, channel),
    /** Closes the connections to the chat service. The app has to reconnect by itself. */
    dropChatLines: () => call('DELETE', '/chat/connections'),
    moveClock: (now: Date) => call('PUT', '/clock', { now }),
    /** Sends an event to every open page. Throws if there is none. */
    sendPageEvent: async <Name extends keyof SandboxEvents>(event: Name, payload: SandboxEvents[Name]) => {
      const { pages } = await call<{ pages: number }>('POST', `/live/${event}`, payload);
      if (pages === 0) throw new Error(`No open page heard "${event}".`);
    },
  };
};

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;
