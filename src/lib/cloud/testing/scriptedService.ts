import { vi } from 'vitest';

/** An error fails the request. A function runs while the request is out. */
type Answer = Response | Error | (() => Promise<Response>);

/** Stands in for `fetch`: answers with the given replies in turn, and keeps what was sent. */
export function scriptService(...answers: Answer[]): Request[] {
  const sent: Request[] = [];
  vi.stubGlobal('fetch', async (url: string, options: RequestInit) => {
    sent.push(new Request(url, options));
    const answer = answers.shift() ?? new Error(`Unexpected request to ${url}`);
    if (answer instanceof Error) throw answer;
    return typeof answer === 'function' ? answer() : answer;
  });
  return sent;
}

export function refusal(status: number, body: object = {}): Response {
  return Response.json(body, { status });
}
