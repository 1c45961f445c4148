export type InTurn = <Result>(task: () => Promise<Result>) => Promise<Result>;

/** Each task starts when the one before it has settled. A failure reaches its own caller and holds up nobody else. */
export function createSerialChain(): InTurn {
  let tail: Promise<unknown> = Promise.resolve();
  return (task) => {
    const result = tail.then(task);
    tail = result.catch(() => undefined);
    return result;
  };
}
