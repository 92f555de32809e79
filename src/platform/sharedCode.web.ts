/** What the build writes into the page about the code that several screens share. */
export interface SharedCode {
  /** Each stands on those before it. */
  layers: string[];
  /** How many of them a script needs, by its address; for a module that lies in a layer itself, by a name. */
  needs: Record<string, number>;
  /** For a script that `needs` doesn't name. */
  usual: number;
}

type LoadScript = (address: string) => Promise<void>;

function fetchAhead(href: string) {
  document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }));
}

/** From now on every `import()` first brings the shared code that its script stands on. */
export function loadSharedCodeOnDemand() {
  const told = document.getElementById('shared-code')?.textContent;
  if (!told) return;
  const { layers, needs, usual }: SharedCode = JSON.parse(told);
  const bundler = globalThis as unknown as { __loadBundleAsync: LoadScript };
  const load = bundler.__loadBundleAsync;
  const asked = new Set<string>();

  bundler.__loadBundleAsync = async (address) => {
    const scripts = [
      ...layers.slice(0, needs[address] ?? usual),
      ...(address.endsWith('.js') ? [address] : []),
    ];
    // They travel side by side but run in order: a module that starts before its ground is there stays broken.
    for (const script of scripts.filter((one) => !asked.has(one))) {
      asked.add(script);
      if (scripts.length > 1) fetchAhead(script);
    }
    for (const script of scripts) await load(script);
  };
}
