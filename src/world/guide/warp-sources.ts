// The heroes who can be drawn, each with the banner that offers them.
import { BANNERS, WARP_POOL } from '../../core/content/banners.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { TRACES } from '../../core/content/traces.ts'
import { afterLangSwitch } from '../../core/english/tables.ts'

export interface WarpSource {
  tag: 'Прыжок' | 'Стандарт'
  /** The kind of the banner. */
  src: string
  /** The banner's own five-star hero. */
  five: boolean
}

let WARP_SRC: Map<string, WarpSource> | undefined
afterLangSwitch(() => {
  WARP_SRC = undefined
})

function gather(): Map<string, WarpSource> {
  const found = new Map<string, WarpSource>()
  const add = (ids: readonly string[], source: WarpSource): void => {
    for (const id of ids) if (CHARS[id] && TRACES[id] && !found.has(id)) found.set(id, source)
  }
  const { std, ...others } = BANNERS
  const events = Object.values(others).map(({ kind, stars = {}, extra4 = [] }) => ({
    kind,
    extra4,
    // A cone banner is filed under the hero whose cone it offers, but doesn't offer that hero.
    heroes: Object.entries(stars).filter(([, { cone }]) => !cone),
  }))
  for (const { kind, heroes } of events) {
    add(
      heroes.map(([id]) => id),
      { tag: 'Прыжок', src: kind, five: true },
    )
  }
  for (const { kind, heroes, extra4 } of events) {
    add([...heroes.flatMap(([, { four }]) => four), ...extra4], { tag: 'Прыжок', src: kind, five: false })
  }
  add([...(std.featured ?? []), ...WARP_POOL.five, ...WARP_POOL.four], { tag: 'Стандарт', src: std.kind, five: false })
  return found
}

export function warpSources(): ReadonlyMap<string, WarpSource> {
  WARP_SRC ??= gather()
  return WARP_SRC
}
