import { vi } from 'vitest';

/** Stands in for `fetch`: answers with the given replies in turn, failing on an error, and keeps what was sent. */
export function scriptService(...answers: (Response | Error)[]): Request[] {
  const sent: Request[] = [];
  vi.stubGlobal('fetch', async (url: string, options: RequestInit) => {
    sent.push(new Request(url, options));
    const answer = answers.shift() ?? new Error(`Unexpected request to ${url}`);
    if (answer instanceof Error) throw answer;
    return answer;
  });
  return sent;
}

export function refusal(status: number, body: object = {}): Response {
  return Response.json(body, { status });
}
