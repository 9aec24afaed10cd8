// Relic pieces: how they are made, worn, chosen and sold.
import { CHARS } from '../../core/content/heroes.ts'
import { CAVERN_SETS, CAVERN_SLOTS, PLANAR_SLOTS, RELIC_SLOTS, type RelicSlot, type SlotKey } from '../../core/content/relics.ts'
import { STAT_ROLL, type StatKey } from '../../core/content/stats.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { clampHp } from './health.ts'
import { relicLevelAt, relicMain, relicSub } from './relic-rolls.ts'
import { relicScore } from './relic-score.ts'

/** A cavern piece as it is found at a team level, from one of the sets or from any. */
export function rollRelic(game: Game, teamLevel: number, sets?: readonly string[]): Relic {
  const set = game.rng.pick(sets?.length ? sets : CAVERN_SETS)
  return game.makeRelic(set, game.rng.pick(CAVERN_SLOTS), relicLevelAt(teamLevel), teamLevel)
}

export function rollPlanar(game: Game, set: string, level: number, slot: SlotKey): Relic {
  return game.makeRelic(set, PLANAR_SLOTS.find(({ key }) => key === slot)!, level, game.avgLevel())
}

const relics = extend(Game, {
  relicMain(stat: StatKey, level: number): number {
    return relicMain(stat, level)
  },

  relicSub(stat: StatKey, level: number, teamLevel: number, roll = 1): number {
    return relicSub(stat, level, teamLevel, roll)
  },

  /** Puts a piece into the inventory. */
  keepRelic(relic: Omit<Relic, 'uid' | 'lock' | 'trash'>): Relic {
    const kept: Relic = { uid: this.state.uid++, ...relic, lock: false, trash: false }
    this.state.inv.relics.push(kept)
    return kept
  },

  /** A random piece of a set and slot. */
  makeRelic(set: string, slot: RelicSlot, level: number, teamLevel: number): Relic {
    const { rng } = this
    const main = rng.pick(slot.mains)
    const pool = (Object.keys(STAT_ROLL) as StatKey[]).filter((stat) => stat !== main)
    const count = 2 + (rng() < 0.5 ? 1 : 0) + (level >= 8 ? 1 : 0)
    const subs: Relic['subs'] = []
    while (subs.length < count) {
      const [stat] = pool.splice(rng.int(pool.length), 1)
      subs.push([stat, relicSub(stat, level, teamLevel, 0.8 + rng() * 0.4)])
    }
    return this.keepRelic({ set, slot: slot.key, main, mv: relicMain(main, level), subs, lvl: level })
  },

  /** Who wears a piece. */
  relicWornBy(uid: number): string | undefined {
    return Object.keys(this.state.roster).find((key) => Object.values(this.state.roster[key].relics).includes(uid))
  },

  /** Whoever wore the piece before gives it up. */
  equipRelic(key: string, uid: number): void {
    const relic = this.state.inv.relics.find((piece) => piece.uid === uid)
    const entry = this.state.roster[key]
    if (!relic || !entry) return
    for (const [other, { relics }] of Object.entries(this.state.roster)) {
      const slot = Object.keys(relics).find((slot) => relics[slot] === uid)
      if (slot) this.unequipRelic(other, slot)
    }
    entry.relics[relic.slot] = uid
    clampHp(this, key)
  },

  unequipRelic(key: string, slot: string): void {
    const entry = this.state.roster[key]
    if (!entry) return
    delete entry.relics[slot]
    clampHp(this, key)
  },

  /** Locked and worn pieces stay. */
  sellRelic(uid: number): boolean {
    const { inv } = this.state
    const relic = inv.relics.find((piece) => piece.uid === uid)
    if (!relic || relic.lock || this.relicWornBy(uid)) return false
    inv.relics.splice(inv.relics.indexOf(relic), 1)
    this.state.credits += 150
    return true
  },

  /** The best piece that nobody else wears, for every slot. */
  autoEquip(key: string): void {
    const { roster, inv } = this.state
    const score = relicScore(CHARS[this.kitOf(key)])
    const taken = new Set(Object.keys(roster).flatMap((other) => (other === key ? [] : Object.values(roster[other].relics))))
    for (const { key: slot } of RELIC_SLOTS) {
      let best: { uid: number; score: number } | undefined
      for (const relic of inv.relics) {
        if (relic.slot !== slot || taken.has(relic.uid)) continue
        const value = score(relic)
        if (!best || value > best.score) best = { uid: relic.uid, score: value }
      }
      if (best) roster[key].relics[slot] = best.uid
    }
    clampHp(this, key)
  },
})

type Relics = typeof relics
declare module '../game.ts' {
  interface Game extends Relics {}
}
