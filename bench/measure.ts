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

/** Median time of a task in milliseconds; `prepare` runs before each turn, untimed. */
export function medianTime<Input>(
  prepare: () => Input,
  task: (input: Input) => unknown,
  turns = 15,
): number {
  const times = Array.from({ length: turns }, () => {
    const input = prepare();
    const start = performance.now();
    task(input);
    return performance.now() - start;
  });
  return times.sort((a, b) => a - b)[Math.floor(turns / 2)] ?? 0;
}
