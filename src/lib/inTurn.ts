const running = new Map<string, Promise<unknown>>();

/** Runs the works under one name strictly one after another, whatever becomes of each. */
export function inTurn<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  const mine = (running.get(name) ?? Promise.resolve()).then(work, work);
  running.set(name, mine);
  const done = () => running.get(name) === mine && running.delete(name);
  mine.then(done, done);
  return mine;
}
