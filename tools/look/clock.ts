// Makes a page's pictures repeatable: time stands still until `advance`, random numbers and the stored options are set,
// and there is no sound.
import { nextShare } from '../../src/art/first-sight.ts'
import { makeRandom } from '../../src/core/random.ts'
import { OPT_KEY } from '../../src/shell/local-store.ts'

const START = new Date(2026, 10, 17, 12).getTime()
const STEP = 1 / 30

let now = 1000
let waiting: FrameRequestCallback[] = []
const loading = new Set<Promise<void>>()

/** The machine's own clock. */
export const realNow = performance.now.bind(performance)

performance.now = () => now
globalThis.requestAnimationFrame = (callback) => waiting.push(callback)
Date.now = () => START + now
globalThis.Date = new Proxy(Date, {
  construct: (RealDate, args, target) => Reflect.construct(RealDate, args.length ? args : [START + now], target),
})
Math.random = makeRandom(1)
// Music would draw random numbers by the machine's clock.
Reflect.deleteProperty(globalThis, 'AudioContext')

const source = Object.getOwnPropertyDescriptor(HTMLImageElement.prototype, 'src')!
Object.defineProperty(HTMLImageElement.prototype, 'src', {
  ...source,
  set(this: HTMLImageElement, url: string) {
    source.set!.call(this, url)
    const load: Promise<void> = this.decode().then(
      () => void loading.delete(load),
      () => void loading.delete(load),
    )
    loading.add(load)
  },
})

const settings = new URLSearchParams(location.search)
const options = { lang: settings.get('lang'), aspect: settings.get('aspect'), res: 'window' }
localStorage.clear()
localStorage.setItem(OPT_KEY, JSON.stringify(options))

/** Who wants to know when a frame is done. */
export const afterFrame = new Set<() => void>()

/** Lets the page's frames run for some seconds. */
export function advance(seconds: number): void {
  for (const end = now + seconds * 1000; now < end - 0.01; ) {
    now = Math.min(end, now + STEP * 1000)
    const due = waiting
    waiting = []
    nextShare()
    for (const callback of due) callback(now)
    for (const watcher of afterFrame) watcher()
  }
}

let waited = 0
/** The machine's own clock, which stands while images are awaited: the game has nothing to do then. */
export const workedUntilNow = (): number => realNow() - waited

/** Waits for the images that were asked for; false when there were none. */
export async function imagesLoaded(): Promise<boolean> {
  if (!loading.size) return false
  const start = realNow()
  await Promise.all(loading)
  await new Promise((resolve) => setTimeout(resolve))
  waited += realNow() - start
  return true
}
