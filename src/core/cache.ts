// The one cache for everything that is made once and kept: it has a bound, and drops what was not used for longest.
//
// What lies in the graphics card is gone when the browser loses the card, as when a computer has slept or a phone comes back from
// another app. So canvases and patterns are kept by a cache or by `lasting`, and nowhere else. In Safari those of `memoryCanvas` go
// with all the rest.

/** Runs the making of a value. It may throw instead, to have it made later: with `inPieces` also from within the making. */
export type Maker = <V>(make: () => V, inPieces?: boolean) => V

const atOnce: Maker = (make) => make()
let maker = atOnce

/** While `work` runs, `by` makes all that is missing. */
export function madeBy<T>(by: Maker, work: () => T): T {
  const before = maker
  maker = by
  try {
    return work()
  } finally {
    maker = before
  }
}

/** For work that must not be broken off. */
export const madeAtOnce = <T>(work: () => T): T => madeBy(atOnce, work)

/** Makes something that is kept elsewhere than in a cache. */
export const makeKept: Maker = (make, inPieces) => maker(make, inPieces)

/** So often the browser has lost what was painted. */
let losses = 0

/** The browser has lost what was painted: all that is kept is made anew when somebody next asks for it. */
export function makeAnew(): void {
  losses++
}

/** What has no key is made at its first use and kept: `const cork = lasting(paintCork)`, and then `cork()`. */
export function lasting<V>(make: () => V): () => V {
  let kept: { value: V; since: number } | undefined
  return () => {
    if (kept?.since !== losses) kept = { value: maker(make), since: losses }
    return kept.value
  }
}

export class Cache<V> {
  private readonly kept = new Map<string, V>()
  private since = losses
  private readonly limit: number
  private readonly weigh: (value: V) => number
  protected weight = 0

  /** Keeps values up to a total weight of `limit`; without `weigh` each value weighs 1. */
  constructor(limit: number, weigh: (value: V) => number = () => 1) {
    this.limit = limit
    this.weigh = weigh
  }

  private get entries(): Map<string, V> {
    if (this.since !== losses) {
      this.since = losses
      this.clear()
    }
    return this.kept
  }

  get size(): number {
    return this.entries.size
  }

  /** The value under `key`, made now if it is not there. */
  get(key: string, make: () => V): V {
    const known = this.peek(key)
    if (known !== undefined) return known
    const value = maker(make)
    this.set(key, value)
    return value
  }

  /** The value under `key` when it is there. */
  peek(key: string): V | undefined {
    const { entries } = this
    const value = entries.get(key)
    if (value === undefined) return undefined
    entries.delete(key)
    entries.set(key, value)
    return value
  }

  set(key: string, value: V): void {
    this.delete(key)
    this.entries.set(key, value)
    this.weight += this.weigh(value)
    for (const oldest of this.entries.keys()) {
      if (this.weight <= this.limit || oldest === key) break
      this.delete(oldest)
    }
  }

  delete(key: string): void {
    const value = this.entries.get(key)
    if (value === undefined) return
    this.entries.delete(key)
    this.weight -= this.weigh(value)
  }

  clear(): void {
    this.kept.clear()
    this.weight = 0
  }
}

/** Pixels of all painted canvases together, four bytes each. */
const MOST_PIXELS = 32e6

const painted: CanvasCache[] = []
let uses = 0

class CanvasCache extends Cache<HTMLCanvasElement> {
  private used = 0

  constructor(limit: number) {
    super(limit, (canvas) => canvas.width * canvas.height)
    painted.push(this)
  }

  override peek(key: string): HTMLCanvasElement | undefined {
    this.used = ++uses
    return super.peek(key)
  }

  /** Where all canvases together take too much room, the caches go that nobody has asked for longest. */
  override set(key: string, canvas: HTMLCanvasElement): void {
    super.set(key, canvas)
    this.used = ++uses
    let pixels = painted.reduce((sum, { weight }) => sum + weight, 0)
    if (pixels <= MOST_PIXELS) return
    for (const cache of painted.filter((cache) => cache !== this).sort((a, b) => a.used - b.used)) {
      pixels -= cache.weight
      cache.clear()
      if (pixels <= MOST_PIXELS) return
    }
  }
}

/** A cache of painted canvases, bounded by their pixels. */
export const canvasCache = (megapixels: number): Cache<HTMLCanvasElement> => new CanvasCache(megapixels * 1e6)
