import { appFiles } from './http/appFiles';
import { bundlerProxy } from './http/bundlerProxy';
import { startSandbox } from './sandbox';
import type { Country } from './world/world';

/**
 * Starts the sandbox. PORT=0 picks a free port, and ENV is "th" or "id". The app's files come from APP_DIR, or from the bundler
 * at DEV_BUNDLER.
 */
const { PORT = '4000', ENV = 'th', APP_DIR = '.build/web', DEV_BUNDLER } = process.env;

if (ENV !== 'th' && ENV !== 'id') {
  console.error('ENV is the country: "th" or "id".');
  process.exit(1);
}

const start = async (country: Country) => {
  const front = DEV_BUNDLER ? bundlerProxy(DEV_BUNDLER) : appFiles(APP_DIR);
  const { port, close } = await startSandbox(Number(PORT), country, front);
  console.log(`Tavoro runs at http://localhost:${port}`);
  const end = () => {
    close();
    // Open pages keep their connection to the bundler, which would keep the process running.
    process.exit(0);
  };
  for (const signal of ['SIGINT', 'SIGTERM', 'disconnect'] as const) process.once(signal, end);
};

start(ENV).catch((error) => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${PORT} is taken: choose another with PORT.` : error);
  process.exit(1);
});
