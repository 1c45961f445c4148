/**
 * Prints one aligned line per figure, rounded to three significant digits, so 1234.5 ms shows as
 * 1230 ms; targets are judged on the unrounded value.
 */
const written = (value: number, unit: string) => `${Number(value.toPrecision(3))}${unit && ` ${unit}`}`;

function print(label: string, figure: string, verdict = ''): void {
  console.log(`  ${label.padEnd(64)} ${figure.padStart(12)}  ${verdict}`.trimEnd());
}

function judge(met: boolean, target: string): string {
  // A miss sets only the exit code, so the later measurements still run and the process fails at
  // its end.
  if (!met) process.exitCode = 1;
  return `${met ? 'ok' : 'MISSED'} (${target})`;
}

/** A figure that has no target. */
export function report(label: string, value: number, unit = ''): void {
  print(label, written(value, unit));
}

export function reportAtMost(label: string, value: number, limit: number, unit = ''): void {
  print(label, written(value, unit), judge(value <= limit, `at most ${written(limit, unit)}`));
}

export function reportAtLeast(label: string, value: number, limit: number, unit = ''): void {
  print(label, written(value, unit), judge(value >= limit, `at least ${written(limit, unit)}`));
}
