/** Everything that must hold before a change lands: `npm test`. */
import { spawn } from 'node:child_process';

import { localSettings } from './localSettings';

interface Step {
  name: string;
  command: string;
  env?: Record<string, string>;
}

const checks: Step[] = [
  { name: 'Lint', command: 'npx eslint . --max-warnings 0' },
  { name: 'Format', command: 'npx prettier --check --log-level warn .' },
  { name: 'Types', command: 'npx tsc --noEmit' },
  { name: 'Types for Android', command: 'npx tsc --noEmit -p tsconfig.android.json' },
  {
    name: 'Android bundle',
    command: 'npx expo export -p android --output-dir build/android',
    env: localSettings('http://10.0.2.2:4000'), // how the emulator reaches this machine
  },
];

const tests: Step[] = [
  { name: 'Unit tests', command: 'npx jest' },
  // These build the web app first.
  { name: 'Browser tests', command: 'npx playwright test' },
];

function run({ name, command, env }: Step, isQuiet: boolean): Promise<boolean> {
  const startedAt = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, {
      shell: true,
      env: { ...process.env, ...env },
      stdio: isQuiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
    });
    let output = '';
    child.stdout?.on('data', (chunk) => (output += String(chunk)));
    child.stderr?.on('data', (chunk) => (output += String(chunk)));
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - startedAt) / 1000);
      if (isQuiet) console.info(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
      if (isQuiet && code !== 0) console.info(output);
      resolve(code === 0);
    });
  });
}

async function main() {
  const results = await Promise.all(checks.map((step) => run(step, true)));
  // One after the other and last, so that the output ends with the test runners' own summaries.
  for (const step of tests) results.push(await run(step, false));
  if (results.includes(false)) process.exitCode = 1;
}

void main();
