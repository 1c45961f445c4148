import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, createElement } from 'react';
import { create } from 'react-test-renderer';
import { onTestFinished, vi } from 'vitest';

function Probe({ onRender }: { onRender(): void }) {
  onRender();
  return null;
}

/** Runs a hook under a query cache, and keeps what it answered at each render. */
export async function renderHook<Input, Result>(
  hook: (input: Input) => Result,
  input: NoInfer<Input>,
  client = new QueryClient(),
) {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  // Without this, the renderer takes itself to be on the web, where it is deprecated.
  vi.stubGlobal('IS_REACT_NATIVE_TEST_ENVIRONMENT', true);
  const results: Result[] = [];

  const tree = (next: Input) => {
    const onRender = () => void results.push(hook(next));
    return createElement(QueryClientProvider, { client }, createElement(Probe, { onRender }));
  };

  const renderer = await act(async () => create(tree(input)));
  onTestFinished(() => act(async () => renderer.unmount()));
  return { results, rerender: (next: Input) => act(async () => renderer.update(tree(next))) };
}

/** Lets that much time pass on fake timers, and renders what arrives meanwhile. */
export async function pass(ms: number): Promise<void> {
  await act(() => vi.advanceTimersByTimeAsync(ms));
}
