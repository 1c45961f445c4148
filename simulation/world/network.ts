import { anAnswer, aVisionItem, modelValues } from '@/lib/analysis/testing/answers';

const READING = anAnswer([aVisionItem('Soup', { estimatedGrams: 300, ...modelValues(60, 3, 8, 2) })]);

/** A request that a device has sent. Nothing happens to it until the simulation says what. */
export interface Exchange {
  sender: string;
  /** Such as "PUT /api/sync". */
  line: string;
  body: string;
  /** The service handles the request, if it hasn't yet. The reply is held back. */
  arrive(): Promise<void>;
  /** The device gets the reply. */
  answer(): Promise<void>;
  /** The device's request fails. If it has arrived, only the reply is lost. */
  lose(): void;
  /** A proxy answers with this status, and the service sees nothing. */
  refuse(status: number): void;
}

/** Stands between the devices and the real service. It answers for the model itself. */
export class Network {
  readonly open = new Set<Exchange>();
  readonly sent: Exchange[] = [];
  modelIsUp = true;

  constructor(private readonly serviceUrl: string) {}

  /** The `fetch` of one process. A request still arrives after its sender has given up or died. */
  fetchFor(sender: string, life: AbortSignal) {
    return (url: string, { signal, ...options }: RequestInit) =>
      new Promise<Response>((resolve, reject) => {
        const { pathname, search } = new URL(url);
        let reply: Promise<Response> | undefined;
        const replyOnce = () => (reply ??= this.forward(pathname + search, options));

        const exchange: Exchange = {
          sender,
          line: `${options.method ?? 'GET'} ${pathname}${search}`,
          body: String(options.body ?? ''),
          arrive: async () => void (await replyOnce()),
          answer: async () => {
            const response = await replyOnce();
            this.open.delete(exchange);
            if (!life.aborted) resolve(response);
          },
          lose: () => {
            this.open.delete(exchange);
            if (!life.aborted) reject(new TypeError('Network request failed'));
          },
          refuse: (status) => {
            this.open.delete(exchange);
            resolve(new Response(null, { status }));
          },
        };
        signal?.addEventListener('abort', () => reject(signal.reason));
        this.open.add(exchange);
        this.sent.push(exchange);
      });
  }

  /** Reads the reply whole, so that a device never waits for a real socket and a run can be repeated exactly. */
  private async forward(path: string, options: RequestInit): Promise<Response> {
    if (path === '/api/analyze') return this.modelIsUp ? Response.json(READING) : new Response(null, { status: 503 });

    const response = await fetch(this.serviceUrl + path, options);
    const bytes = await response.arrayBuffer();
    return new Response(bytes.byteLength > 0 ? bytes : null, response);
  }
}
