import type { Page } from '@playwright/test';

// The app hands nothing of its insides to the tests. They look into the browser's memory instead.

/** Runs a function in the page, with all objects that live there as its `this`. */
export async function askAllObjects<Answer>(
  page: Page,
  run: (this: never[]) => Answer | Promise<Answer>,
): Promise<Answer> {
  const browser = await page.context().newCDPSession(page);
  const { result: prototype } = await browser.send('Runtime.evaluate', { expression: 'Object.prototype' });
  const { objects } = await browser.send('Runtime.queryObjects', { prototypeObjectId: prototype.objectId ?? '' });
  const { result, exceptionDetails } = await browser.send('Runtime.callFunctionOn', {
    objectId: objects.objectId,
    functionDeclaration: String(run),
    awaitPromise: true,
    returnByValue: true,
  });
  await browser.detach();
  if (exceptionDetails) throw new Error(exceptionDetails.exception?.description);
  return result.value as Answer;
}

/** The address patterns of all pages, read from the route table of the running app. Loads every list of routes. */
export const getRoutePaths = (page: Page) => askAllObjects(page, readRouteTable);

interface Route {
  path: string;
  redirectTo?: string;
  children?: Route[];
  loadChildren?: () => Promise<{ default: Route[] }>;
}

function readRouteTable(this: { config: Route[] }[]): Promise<string[]> {
  async function pathsOf(route: Route, above: string): Promise<string[]> {
    const path = route.path ? `${above}/${route.path}` : above;
    const children = route.children ?? (await route.loadChildren?.())?.default;
    if (children) return (await Promise.all(children.map((child) => pathsOf(child, path)))).flat();
    return route.redirectTo ? [] : [path || '/'];
  }
  const router = this.find((object) => Object.hasOwn(object, 'config') && 'navigateByUrl' in object);
  return pathsOf({ path: '', children: router?.config }, '');
}

/**
 * Every text that matches and can be reached from an injector, with the way to it. That takes in the slices, the fields
 * of all services, and the variables of their functions, streams and modules.
 */
export async function findInMemory(page: Page, pattern: RegExp): Promise<string[]> {
  const heap = new Heap(await takeSnapshot(page));
  const ways = new Map<number, string>(heap.nodesWith('_ngOnDestroyHooks').map((injector) => [injector, 'injector']));
  const found: string[] = [];
  if (!ways.size) throw new Error('No injector was found');

  for (const [node, way] of ways) {
    if (heap.typeOf(node) === 'string' && pattern.test(heap.nameOf(node))) found.push(`${heap.nameOf(node)} in ${way}`);
    if (!isOfTheApp(heap, node)) continue;
    for (const { name, to } of heap.edgesOf(node)) if (!ways.has(to)) ways.set(to, `${way}.${name}`);
  }
  return found;
}

/** What the browser keeps isn't the app's; a selector remembers its last answer only to compare it with the next. */
function isOfTheApp(heap: Heap, node: number): boolean {
  const isOfBrowser = ['code', 'native', 'synthetic', 'object shape'].includes(heap.typeOf(node));
  const isSelector = heap.typeOf(node) === 'closure' && heap.has(node, 'projector');
  return !isOfBrowser && !isSelector && !heap.nameOf(node).startsWith('system / NativeContext');
}

async function takeSnapshot(page: Page): Promise<Snapshot> {
  const browser = await page.context().newCDPSession(page);
  const chunks: string[] = [];
  browser.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk));
  await browser.send('HeapProfiler.takeHeapSnapshot');
  await browser.detach();
  return JSON.parse(chunks.join('')) as Snapshot;
}

/** Nodes and edges are rows of numbers, one after the other. The edges stand in the order of their nodes. */
interface Snapshot {
  snapshot: { meta: { node_fields: string[]; node_types: string[][]; edge_types: string[][] } };
  nodes: number[];
  edges: number[];
  strings: string[];
}

/** A node is the place where its row begins: type, name, and further on the count of its edges. */
class Heap {
  private readonly data: Snapshot;
  private readonly edgeRanges = new Map<number, [start: number, end: number]>();

  constructor(data: Snapshot) {
    this.data = data;
    const fields = data.snapshot.meta.node_fields;
    const count = fields.indexOf('edge_count');
    for (let node = 0, start = 0; node < data.nodes.length; node += fields.length) {
      const end = start + 3 * data.nodes[node + count];
      this.edgeRanges.set(node, [start, end]);
      start = end;
    }
  }

  typeOf = (node: number) => this.data.snapshot.meta.node_types[0][this.data.nodes[node]];
  nameOf = (node: number) => this.data.strings[this.data.nodes[node + 1]];
  has = (node: number, field: string) => this.edgesOf(node).some(({ name }) => name === field);
  nodesWith = (field: string) => [...this.edgeRanges.keys()].filter((node) => this.has(node, field));

  /** Those that keep their target alive. */
  edgesOf(node: number): { name: string; to: number }[] {
    const { snapshot, edges, strings } = this.data;
    const [start, end] = this.edgeRanges.get(node) ?? [0, 0];
    const found = [];
    for (let edge = start; edge < end; edge += 3) {
      const [type, name, to] = [snapshot.meta.edge_types[0][edges[edge]], edges[edge + 1], edges[edge + 2]];
      if (type !== 'weak') found.push({ name: ['element', 'hidden'].includes(type) ? `${name}` : strings[name], to });
    }
    return found;
  }
}
