import { build } from 'esbuild';

/** Bundles the service worker; `files` are kept on the device when it is installed, so that the app starts offline. */
export async function bundleWorker(outfile: string, files: string[]) {
  const version = files.join('|');
  await build({
    entryPoints: ['src/platform/serviceWorker/worker.ts'],
    outfile,
    bundle: true,
    minify: true,
    target: 'es2020',
    tsconfig: 'tsconfig.json',
    define: { __FILES__: JSON.stringify(files), __VERSION__: JSON.stringify(version) },
  });
}
