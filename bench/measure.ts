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
