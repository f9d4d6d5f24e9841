import { once } from 'node:events';
import { setTimeout as pause } from 'node:timers/promises';

/** Sends a command of WebDriver BiDi to the browser and waits for its answer. */
// biome-ignore lint/suspicious/noExplicitAny: each command has an answer of its own.
export type Ask = (method: string, params: object) => Promise<any>;

/** Commands go out over a plain WebSocket, and each answer names the command that it belongs to. */
export async function converse(address: string, patience: number): Promise<Ask> {
  const socket = new WebSocket(address);
  const waiting = new Map<number, (answer: Answer) => void>();
  socket.onmessage = ({ data }) => {
    const answer: Answer & { id: number } = JSON.parse(data);
    waiting.get(answer.id)?.(answer);
    waiting.delete(answer.id);
  };
  socket.onclose = () => {
    for (const answer of waiting.values()) answer({ error: 'Firefox has gone' });
  };
  await once(socket, 'open', { signal: AbortSignal.timeout(patience) });

  let count = 0;
  return async (method, params) => {
    const id = ++count;
    const answered = new Promise<Answer>((resolve) => {
      waiting.set(id, resolve);
      socket.send(JSON.stringify({ id, method, params }));
    });
    const late = pause(patience, { error: 'no answer', result: null }, { ref: false });
    const { result, error, message }: Answer = await Promise.race([answered, late]);
    if (error) throw new Error(`${method}: ${error}: ${message}`);
    return result;
  };
}

interface Answer {
  result?: unknown;
  error?: string;
  message?: string;
}
