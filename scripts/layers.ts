import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type { SharedCode } from '../src/platform/sharedCode.web';

/** What is loaded on demand between the first screen and the cards of her day. `npm run benchmark` shows whether that is all. */
const toHerDay = [
  /^src\/app\/navigation\/DashboardNavigatorNew\.tsx$/,
  /^src\/scenes\/dashboard\/HomeScreen\/index\.tsx$/,
  /^src\/scenes\/dashboard\/TodaysActivityDash\/index\.tsx$/,
  /lottie_light\.js$/,
  /^src\/assets\/.*\/splash\.json$/,
];

/** Large, and wanted by few screens. */
const heavy = [
  /^node_modules\/react-native-reanimated\//,
  /^node_modules\/react-native-worklets\//,
  /^node_modules\/react-native-gesture-handler\//,
];

const SCRIPTS = '/_expo/static/js/web';

interface Module {
  id: number;
  code: string;
  /** What has to be there when it starts; not what it loads later. */
  needs: number[];
  /** What it loads later from the layers. */
  unnamed: number[];
}

/** What an `import()` asks for when its module lies in a layer, and so has no script of its own. */
const nameOf = (id: number) => `module ${id}`;

function moduleOf(written: string): Module {
  const [end, id, list] = /\},(\d+),(\[[\d,nul]*\]|\{"0":.*\})\);$/m.exec(written) ?? [];
  if (!end || !list) throw new Error(`The bundler writes its modules in a new way: …${written.slice(-200)}`);
  const { paths = {}, ...imports }: { paths?: object } = JSON.parse(list);
  const onDemand = [...written.matchAll(/\((\w+)\[(\d+)\],\1\.paths/g)].map(([, , place]) => place);
  const ids = (isLater: boolean) =>
    Object.entries<number>(imports).flatMap(([place, one]) =>
      one !== null && (onDemand.includes(place) || one in paths) === isLater ? one : [],
    );

  // The bundler takes the shared modules to be there, and names no script for them.
  const unnamed = ids(true).filter((one) => !(one in paths));
  const named = {
    ...imports,
    paths: { ...paths, ...Object.fromEntries(unnamed.map((one) => [one, nameOf(one)])) },
  };
  const code = unnamed.length ? written.replace(end, () => `},${id},${JSON.stringify(named)});`) : written;
  return { id: Number(id), code: code.trimEnd(), needs: ids(false), unnamed };
}

const modulesOf = (script: string) => script.split(/^(?=__d\()/m).filter((code) => code.startsWith('__d('));

function reach(from: number[], next: (id: number) => number[]): Set<number> {
  const found = new Set(from);
  for (const id of found) next(id).forEach((one) => found.add(one));
  return found;
}

/**
 * The bundler puts all that any two screens share into one script, which the page would load at once. This cuts it into
 * layers: what the way to her day needs, what other screens need, and the heavy libraries with all that stands on them.
 * Gives the scripts that are loaded on that way.
 */
export function cutIntoLayers(folder: string, numbers: Record<string, number>): string[] {
  const addresses = readdirSync(join(folder, SCRIPTS))
    .map((name) => `${SCRIPTS}/${name}`)
    .filter((address) => !/\/(worker|__expo-metro-runtime)-/.test(address));
  const scripts = new Map(
    addresses.map((address) => {
      let script = readFileSync(join(folder, address), 'utf8');
      const own = modulesOf(script).map((written) => {
        const module = moduleOf(written);
        if (module.unnamed.length) script = script.replace(written.trimEnd(), () => module.code);
        return module;
      });
      writeFileSync(join(folder, address), script);
      return [address, own];
    }),
  );
  const modules = new Map([...scripts.values()].flat().map((module) => [module.id, module]));
  const groundOf = (ids: number[]) => reach(ids, (id) => modules.get(id)?.needs ?? []);
  const named = (files: RegExp[]) =>
    files.flatMap((pattern) => {
      const ids = Object.entries(numbers).flatMap(([file, id]) => (pattern.test(file) ? id : []));
      if (!ids.length) throw new Error(`No file of the bundle is called ${pattern} any more`);
      return ids;
    });

  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const whole = addresses.find((address) => address.includes('/__common-')) ?? '';
  const shared = scripts.get(whole);
  const tag = `<script src="${whole}" defer></script>`;
  if (!shared || !html.includes(tag)) throw new Error('The bundler loads its shared script in a new way');
  scripts.delete(whole);
  rmSync(join(folder, whole));

  const onTheWay = groundOf(named(toHerDay));
  const onHeavy = reach(named(heavy), (id) =>
    shared.filter((one) => one.needs.includes(id)).map((one) => one.id),
  );
  const layerOf = new Map(shared.map(({ id }) => [id, onTheWay.has(id) ? 1 : onHeavy.has(id) ? 3 : 2]));

  const layers = [1, 2, 3].map((layer) => {
    const code = shared.flatMap(({ id, code }) => (layerOf.get(id) === layer ? code : [])).join('\n');
    const address = `${SCRIPTS}/shared${layer}-${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(join(folder, address), code);
    return address;
  });

  const usual = 2;
  const needs: SharedCode['needs'] = {};
  for (const [address, own] of scripts) {
    const count = Math.max(0, ...[...groundOf(own.map(({ id }) => id))].map((id) => layerOf.get(id) ?? 0));
    if (count !== usual) needs[address] = count;
  }

  for (const id of [...modules.values()].flatMap(({ unnamed }) => unnamed))
    needs[nameOf(id)] = layerOf.get(id) ?? 0;

  const told = JSON.stringify({ layers, needs, usual } satisfies SharedCode);
  const head = `<script type="application/json" id="shared-code">${told}</script><link rel="prefetch" as="script" href="${layers[0]}">`;
  writeFileSync(page, html.replace(tag, '').replace('</head>', `${head}</head>`));

  const own = [...scripts]
    .filter(([address, all]) => !html.includes(address) && all.some(({ id }) => onTheWay.has(id)))
    .map(([address]) => address);
  return [...layers.slice(0, Math.max(...own.map((address) => needs[address] ?? usual))), ...own];
}
