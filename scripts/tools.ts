import { spawn, type SpawnOptions } from 'node:child_process';

export const quiet = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DEPENDENCY_VALIDATION: '1' };

/** The settings of a build whose three servers all stand at one address. */
export const hostsAt = (server: string) => ({
  EXPO_PUBLIC_API_HOST: server,
  EXPO_PUBLIC_SITE_HOST: server,
  EXPO_PUBLIC_CHAT_HOST: server,
});

type Options = Omit<SpawnOptions, 'env'> & { env?: Record<string, string> };

/** Runs a command to its end and gives its exit code; its output goes where ours goes unless `options` say otherwise. */
export function run(command: string, args: string[], { env, ...rest }: Options = {}): Promise<number> {
  return new Promise((resolve) => {
    spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...quiet, ...env }, ...rest })
      .on('error', () => resolve(127))
      .on('exit', (code) => resolve(code ?? 1));
  });
}

export function option(name: string): string | undefined {
  const at = process.argv.indexOf(`--${name}`);
  return at < 0 ? undefined : process.argv[at + 1];
}
