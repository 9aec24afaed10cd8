// The shatter of a foe in the score attack, and hits that are shown for a moment only.
import type { Battle } from '../../battle/battle.ts'
import type { HitOptions } from '../../battle/hit-options.ts'
import { alive } from '../../battle/stats.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { grow } from '../../core/growth.ts'
import { TUNING } from '../../core/tuning.ts'
import { TUN } from './tuning.ts'

/** Raises the shatter of a foe. */
export function drelmShatAdd(battle: Battle, foe: BattleUnit, src: BattleUnit | null = null): void {
  foe.drelmShat ??= { n: 0, src: null }
  const shatter = foe.drelmShat
  if (src) shatter.src = src
  if (shatter.n >= TUN.shatter.length - 1) return
  shatter.n++
  battle.push({ t: 'drelmshat', u: foe, n: shatter.n })
}

/** The shatter of a foe strikes it and those beside it. */
export function drelmShatBlast(battle: Battle, foe: BattleUnit): void {
  const shatter = foe.drelmShat
  const src = alive(shatter?.src) ? shatter.src : battle.livingAllies[0]
  if (!shatter || !src) return
  const raw = TUN.shatter[shatter.n] * TUNING.enemyHp * grow(foe.lvl) * (battle.opts.foeHp ?? 1)
  for (const other of battle.living) {
    if (Math.abs(other.drelmSlot - foe.drelmSlot) > 1) continue
    drelmHeldHit(battle, src, other, { raw, e: src.elem, isDot: true, label: 'Раскол' })
  }
}

/** A hit that is shown for a moment only: many come at once. */
export function drelmHeldHit(battle: Battle, src: BattleUnit, foe: BattleUnit, o: HitOptions): void {
  const from = battle.ev.length
  battle.hit(src, foe, 0, o)
  for (const event of battle.ev.slice(from)) if (event.t === 'dmg' && event.u === foe) event.hold = TUN.shatterHold
}
