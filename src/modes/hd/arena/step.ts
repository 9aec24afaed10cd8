// The step of the arena, its events, its fingerprint and the way back into the run record.
import { extend } from '../../../core/extend.ts'
import { FNV_START, hex, mix } from '../math/fnv.ts'
import { DT } from '../tables/constants.ts'
import type { HdBody, HdCone, HdEvent, HdItem, HdRun } from '../types.ts'
import { Arena } from './arena.ts'
import { ACTIVE } from './hooks.ts'

/** Events that a host has not read yet. */
const KEPT = 600

/** As the run keeps it: without the stamps of the purchase and a running cooldown. */
function stored<Item extends HdItem | HdCone>(item: Item | null): Item | null {
  if (!item) return null
  const { at, phase, cdT, ...rest } = item as HdItem
  return rest as Item
}

/** Whole hit points: 0 is only for what has fallen. */
const standing = ({ dead, hp }: HdBody): number => (dead || hp <= 0 ? 0 : Math.max(1, Math.round(hp)))

const steps = extend(Arena, {
  /** Thirtieth of a second. */
  step(): void {
    if (this.over || this.phase === 'done') return
    this.tick++
    this.time += DT
    for (const u of this.units) {
      u.px = u.x
      u.py = u.y
    }
    this.applyCmds()
    this.updateEffects()
    this.thinkFoes()
    this.moveUnits()
    this.separate()
    this.attacks()
    this.updateShots()
    this.updateAreas()
    this.updateWave()
    this.prune()
    if (this.base.dead || this.base.hp <= 0) this.over = 'lose'
  },

  /** The fallen foes leave. */
  prune(): void {
    const { units } = this
    let kept = 0
    for (const u of units) if (!u.dead || u.side === 'ally') units[kept++] = u
    units.length = kept
  },

  /** Tells the hosts. While a command is carried out, its seat is the event's. */
  emit(event: HdEvent): void {
    if (event.p === undefined && this.evP !== undefined) event.p = this.evP
    this.events.push(event)
    while (this.events.length > KEPT) this.events.shift()
  },

  /** A fingerprint of the game: players at a table compare it. */
  stateHash(): string {
    const { stats, heroes } = this
    let h = FNV_START
    h = mix(h, this.tick)
    h = mix(h, this.uid)
    h = mix(h, this.rng.state())
    h = mix(h, this.wave)
    h = mix(h, this.phase === 'wave' ? 1 : 0)
    h = mix(h, this.over ? 1 : 0)
    h = mix(h, this.breakT)
    h = mix(h, this.waveT)
    h = mix(h, this.units.length)
    h = mix(h, this.shots.length)
    h = mix(h, this.areas.length)
    h = mix(h, stats.dmg)
    h = mix(h, stats.gold)
    h = mix(h, stats.kills)
    for (const u of this.units) {
      const foe = u.side === 'foe' ? u : undefined
      h = mix(h, u.uid)
      h = mix(h, u.x)
      h = mix(h, u.y)
      h = mix(h, u.hp)
      h = mix(h, u.en)
      h = mix(h, u.dead ? 1 : 0)
      h = mix(h, u.atkCd)
      h = mix(h, foe?.tough)
      h = mix(h, foe?.brokenT)
      h = mix(h, u.fx.length)
      if (u.kind !== 'hero') continue
      h = mix(h, u.gold)
      h = mix(h, u.lvl)
      h = mix(h, u.exp)
      h = mix(h, u.pts)
      h = mix(h, u.deaths)
      for (const slot of ACTIVE) h = mix(h, u.cd[slot])
    }
    for (const { x, y, tgt } of this.shots) h = mix(mix(mix(h, x), y), tgt)
    for (const { x, y, t, delay } of this.areas) h = mix(mix(mix(mix(h, x), y), t), delay)
    if (heroes.length > 1) {
      h = mix(h, this.waveN)
      for (const { away, vote, cmdT, st } of heroes) {
        h = mix(h, away ? 1 : 0)
        h = mix(h, vote ? 1 : 0)
        h = mix(h, cmdT)
        h = mix(h, st.kills)
        h = mix(h, st.dmg)
        h = mix(h, st.heal)
        h = mix(h, st.gold)
      }
    }
    return hex(h)
  },

  /** Writes the game into the run record; an arena built from it begins in the break before the wave. */
  toRun(run: HdRun): HdRun {
    for (const [i, h] of this.heroes.entries()) {
      const player = run.players[i]
      if (h.kit) {
        player.kit = { ...h.kit }
        player.gifts = [...(h.gifts ?? [])]
        player.roll = h.roll && structuredClone(h.roll)
        player.rollQ = [...(h.rollQ ?? [])]
        player.rollN = h.rollN
      }
      player.hero = h.key
      player.lvl = h.lvl
      player.exp = h.exp
      player.pts = h.pts
      player.abil = { ...h.abil }
      player.picks = { ...h.picks }
      player.gold = h.gold
      player.items = h.items.map(stored)
      player.cone = stored(h.cone)
      player.deaths = h.deaths
      player.buyback = h.bought
      player.st = { ...h.st }
    }
    run.base.hp = standing(this.base)
    run.towers = this.turrets.map(standing)
    run.stats = { ...this.stats }
    if (run.mode) run.dmgFrom = { ...this.dmgFrom }
    run.wave = this.wave
    run.phase = this.over ? 'done' : this.phase
    return run
  },
})

type Steps = typeof steps
declare module './arena.ts' {
  interface Arena extends Steps {}
}
