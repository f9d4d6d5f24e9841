/** One figure of the benchmark. Only ratios say something on every machine. */
export interface BenchRow {
  name: string;
  value: number;
  unit: string;
  /** How many times as much as a comparable plain task in the same run. */
  ratio?: number;
  /** What we want, in words: "höchstens 4-fach". */
  aim: string;
}

/**
 * Shortest time of a task in milliseconds: the turn that other programs disturbed least. `prepare`
 * runs before each turn, untimed.
 */
export function shortestTime<Input>(
  prepare: () => Input,
  task: (input: Input) => unknown,
  turns = 20,
): number {
  const times = Array.from({ length: turns }, () => {
    const input = prepare();
    const start = performance.now();
    task(input);
    return performance.now() - start;
  });
  return Math.min(...times);
}

/**
 * Mean time of a task whose result lives on, as a pack does in the app. What its memory costs comes
 * after the task, in the next turn, and the shortest time would leave it out.
 */
export function lastingTime(task: () => unknown, turns = 20): number {
  const kept = [task()];
  const start = performance.now();
  for (let turn = 0; turn < turns; turn += 1) kept[0] = task();
  return (performance.now() - start) / turns;
}
