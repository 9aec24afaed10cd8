// Reward packs: what the hero receives, and what is taken away.
import { CONES } from '../../core/content/cones.ts'
import { ITEMS } from '../../core/content/items.ts'
import { PLANAR_SLOTS, RELIC_SETS, RELIC_SLOTS } from '../../core/content/relics.ts'
import type { GiveRecord } from '../../core/content/rewards.ts'
import { OUTFITS, PHONE_SKINS } from '../../core/content/wardrobe.ts'
import { extend } from '../../core/extend.ts'
import { fmt } from '../../core/format.ts'
import { Game } from '../game.ts'
import { avgLevel } from '../roster/heroes.ts'
import { rollPlanar, rollRelic } from '../roster/relics.ts'
import { listOf, text } from '../saves/checks.ts'
import { ownRecord } from '../state.ts'

const skinsOf = ownRecord('phoneSkins', () => [], listOf(text))

const each = <T>(value: T | readonly T[] | undefined): readonly T[] =>
  value === undefined ? [] : Array.isArray(value) ? value : [value as T]

const times = (n: number): string => (n > 1 ? ` ×${n}` : '')

/** Changes the count of an item. What is used up leaves the inventory. */
export function addItem(game: Game, id: string, n: number): void {
  const { items } = game.state.inv
  const count = (items[id] ?? 0) + n
  if (count > 0) items[id] = count
  else delete items[id]
}

/** Removes the items and the money that a pack names, as far as they are there. */
export function takeAway(game: Game, pack?: GiveRecord | null): void {
  if (!pack) return
  const { state } = game
  state.jade = Math.max(0, state.jade - (pack.jade ?? 0))
  state.credits = Math.max(0, state.credits - (pack.credits ?? 0))
  for (const [id, n] of Object.entries(pack.items ?? {})) addItem(game, id, -n)
}

const rewards = extend(Game, {
  /** Adds a pack to what the player owns and tells it, a line a thing. Features wrap it for goods of their own. */
  give(pack?: GiveRecord | null): string[] {
    if (!pack) return []
    const { state } = this
    const lines: string[] = []
    if (pack.jade) {
      state.jade += pack.jade
      lines.push(`${pack.jade} нефрита`)
    }
    if (pack.credits) {
      state.credits += pack.credits
      lines.push(`${fmt(pack.credits)} кредитов`)
    }
    for (const [id, n] of Object.entries(pack.items ?? {})) {
      addItem(this, id, n)
      lines.push((ITEMS[id]?.name ?? id) + times(n))
    }
    if (pack.cone) {
      this.addCone(pack.cone)
      lines.push(`конус «${CONES[pack.cone]?.name ?? pack.cone}»`)
    }
    for (const id of each(pack.outfit)) {
      if (!OUTFITS[id]) continue
      if (!state.outfits.includes(id)) state.outfits.push(id)
      lines.push(`наряд «${OUTFITS[id].name}»`)
    }
    for (const id of each(pack.skin)) {
      if (!PHONE_SKINS[id]) continue
      const skins = skinsOf(state)
      if (!skins.includes(id)) skins.push(id)
      lines.push(`обои «${PHONE_SKINS[id].name}»`)
    }
    for (let i = 0; i < (pack.relic ?? 0); i++) {
      const { set, slot } = rollRelic(this, pack.lvl ?? avgLevel(this), pack.sets)
      lines.push(`реликвия «${RELIC_SETS[set].name}» (${RELIC_SLOTS.find(({ key }) => key === slot)!.name})`)
    }
    for (const { set, rl, n = 1 } of each(pack.ornament)) {
      for (let i = 0; i < n; i++) for (const slot of PLANAR_SLOTS) rollPlanar(this, set, rl, slot.key)
      lines.push(`украшения «${RELIC_SETS[set].name}»${times(n)}`)
    }
    return lines
  },
})

type Rewards = typeof rewards
declare module '../game.ts' {
  interface Game extends Rewards {}
}
declare module '../state.ts' {
  interface GameState {
    /** Phone wallpapers besides the first one. */
    phoneSkins?: string[]
  }
}
