// Relic pieces: how they are made, worn, chosen and sold.
import { CHARS } from '../../core/content/heroes.ts'
import { CAVERN_SETS, CAVERN_SLOTS, PLANAR_SLOTS, RELIC_SLOTS, type RelicSlot, type SlotKey } from '../../core/content/relics.ts'
import { STAT_ROLL, type StatKey } from '../../core/content/stats.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { clampHp } from './health.ts'
import { avgLevel } from './heroes.ts'
import { relicLevelAt, relicMain, relicSub } from './relic-rolls.ts'
import { relicScore } from './relic-score.ts'

/** A cavern piece as it is found at a team level, from one of the sets or from any. */
export function rollRelic(game: Game, teamLevel: number, sets?: readonly string[]): Relic {
  const set = game.rng.pick(sets?.length ? sets : CAVERN_SETS)
  return makeRelic(game, set, game.rng.pick(CAVERN_SLOTS), relicLevelAt(teamLevel), teamLevel)
}

export function rollPlanar(game: Game, set: string, level: number, slot: SlotKey): Relic {
  return makeRelic(game, set, PLANAR_SLOTS.find(({ key }) => key === slot)!, level, avgLevel(game))
}

/** A random piece of a set and slot. */
export function makeRelic(game: Game, set: string, slot: RelicSlot, level: number, teamLevel: number): Relic {
  const { rng } = game
  const main = rng.pick(slot.mains)
  const pool = (Object.keys(STAT_ROLL) as StatKey[]).filter((stat) => stat !== main)
  const count = 2 + (rng() < 0.5 ? 1 : 0) + (level >= 8 ? 1 : 0)
  const subs: Relic['subs'] = []
  while (subs.length < count) {
    const [stat] = pool.splice(rng.int(pool.length), 1)
    subs.push([stat, relicSub(stat, level, teamLevel, 0.8 + rng() * 0.4)])
  }
  return game.keepRelic({ set, slot: slot.key, main, mv: relicMain(main, level), subs, lvl: level })
}

/** Who wears a piece. */
export function relicWornBy(game: Game, uid: number): string | undefined {
  return Object.keys(game.state.roster).find((key) => Object.values(game.state.roster[key].relics).includes(uid))
}

/** Whoever wore the piece before gives it up. */
export function equipRelic(game: Game, key: string, uid: number): void {
  const relic = game.state.inv.relics.find((piece) => piece.uid === uid)
  const entry = game.state.roster[key]
  if (!relic || !entry || entry.relics[relic.slot] === uid) return
  for (const [other, { relics }] of Object.entries(game.state.roster)) {
    const slot = Object.keys(relics).find((slot) => relics[slot] === uid)
    if (slot) unequipRelic(game, other, slot)
  }
  entry.relics[relic.slot] = uid
  clampHp(game, key)
}

export function unequipRelic(game: Game, key: string, slot: string): void {
  const entry = game.state.roster[key]
  if (!entry) return
  delete entry.relics[slot]
  clampHp(game, key)
}

/** The best piece that nobody else wears, for every slot. */
export function autoEquip(game: Game, key: string): void {
  const { roster, inv } = game.state
  const score = relicScore(CHARS[game.kitOf(key)])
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
  clampHp(game, key)
}

const relics = extend(Game, {
  /** Puts a piece into the inventory. */
  keepRelic(relic: Omit<Relic, 'uid' | 'lock' | 'trash'>): Relic {
    const kept: Relic = { uid: this.state.uid++, ...relic, lock: false, trash: false }
    this.state.inv.relics.push(kept)
    return kept
  },

  /** Locked and worn pieces stay. */
  sellRelic(uid: number): boolean {
    const { inv } = this.state
    const relic = inv.relics.find((piece) => piece.uid === uid)
    if (!relic || relic.lock || relicWornBy(this, uid)) return false
    inv.relics.splice(inv.relics.indexOf(relic), 1)
    this.state.credits += 150
    return true
  },
})

type Relics = typeof relics
declare module '../game.ts' {
  interface Game extends Relics {}
}
