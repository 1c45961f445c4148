import type { RequestListener } from 'node:http';
import type { Socket } from 'node:net';

/**
 * Node would start every request that a connection sends, and a thousand fit in one read. No browser or proxy sends
 * one before it has the last reply, though it may arrive just before that reply is closed here. So one may wait.
 */
export function oneAtATime(listener: RequestListener): RequestListener {
  const waiting = new WeakSet<Socket>();

  return (request, response) => {
    const { socket } = request;
    if (response.socket) return listener(request, response);
    if (waiting.has(socket)) return socket.destroy();

    waiting.add(socket);
    response.once('socket', () => {
      waiting.delete(socket);
      listener(request, response);
    });
  };
}
