import { request as ask, type IncomingMessage } from 'node:http';
import type { AppFileServer } from './server';

/**
 * Forwards requests for the app's files to the running bundler, and its reload channel, too. The page still has only one origin.
 */
export const bundlerProxy = (address: string): AppFileServer => {
  const { hostname, port, host, origin } = new URL(address);

  const passOn = (request: IncomingMessage) =>
    ask({
      hostname,
      port,
      method: request.method,
      path: request.url,
      headers: { ...request.headers, host, ...(request.headers.origin ? { origin } : {}) },
    });

  return {
    serve: (request, response) => {
      const passed = passOn(request);
      passed.on('response', (answer) => {
        response.writeHead(answer.statusCode ?? 502, answer.headers);
        answer.pipe(response);
      });
      passed.on('error', () => {
        if (response.headersSent) response.destroy();
        else response.writeHead(502, { 'content-type': 'text/plain', refresh: '1' }).end('The bundler is not up yet.');
      });
      request.pipe(passed);
    },
    upgrade: (request, socket, head) => {
      const passed = passOn(request);
      passed.on('upgrade', (answer, behind, first) => {
        const headers = Object.entries(answer.headers).map(([name, value]) => `${name}: ${value}\r\n`);
        socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers.join('')}\r\n`);
        socket.write(new Uint8Array(first));
        behind.write(new Uint8Array(head));
        behind.pipe(socket).pipe(behind);
        behind.on('error', () => socket.destroy());
        socket.on('error', () => behind.destroy());
      });
      passed.on('response', () => socket.destroy());
      passed.on('error', () => socket.destroy());
      passed.end();
    },
  };
};
