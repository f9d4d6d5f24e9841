import { mkdirSync, writeFileSync } from 'node:fs';
import type { FullResult, Reporter, Suite, TestCase } from '@playwright/test/reporter';

/** Leaves for the end of `.ci/run` what passed, and which tests did so at their second try only. */
export default class SecondChances implements Reporter {
  private tests: () => TestCase[] = () => [];

  onBegin(_: unknown, suite: Suite): void {
    this.tests = () => suite.allTests();
  }

  onEnd({ status }: FullResult): void {
    if (status !== 'passed') return;
    const passed = this.tests().filter((test) => test.outcome() !== 'skipped');
    const repeated = passed.filter((test) => test.outcome() === 'flaky');
    const names = repeated.map((test) => `  ${test.titlePath().filter(Boolean).join(' › ')}`);
    const lines = [
      ...(names.length > 0 ? ['Needed a second chance, and want mending:', ...names] : []),
      `${passed.length} browser tests passed, ${names.length || 'none'} of them at the second try.`,
    ];
    mkdirSync('test-results', { recursive: true });
    writeFileSync('test-results/passed.txt', `${lines.join('\n')}\n`);
  }
}
