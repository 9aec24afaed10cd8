// The weakness break: a foe whose toughness is gone reels, and each element leaves something of its own.
import { BREAK_EFFECT, ELEMENTS, type ElementId } from '../../core/elements.ts'
import { breakBase } from '../../core/growth.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Battle } from '../battle.ts'
import { disorder } from '../foes/anomalies.ts'
import { release } from '../foes/captives.ts'
import { alive, sv } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { freeze, giver } from './statuses.ts'

const toughShare = (foe: BattleUnit): number => 0.5 + foe.maxTough / 40

/** What a break of each element leaves on the foe. */
function breakEffect(battle: Battle, src: BattleUnit, tgt: BattleUnit, e: ElementId, base: number): void {
  const big = tgt.data.boss || tgt.data.elite
  switch (e) {
    case 'phys':
      return battle.addDot(src, tgt, 'bleed', Math.min(tgt.maxHp * (big ? 0.05 : 0.16), base * 3), 2)
    case 'fire':
      return battle.addDot(src, tgt, 'burn', base, 2)
    case 'elec':
      return battle.addDot(src, tgt, 'shock', base * 2, 2)
    case 'wind':
      return battle.addDot(src, tgt, 'shear', base * (big ? 3 : 1), 2)
    case 'quant':
      battle.delay(tgt, 0.2)
      return battle.addDot(src, tgt, 'entangle', base * 1.2, 1)
    case 'imag':
      battle.delay(tgt, 0.3)
      return battle.addBuff(tgt, { s: 'spdP', v: -0.1, turns: 1, name: 'Заточение', debuff: true, src })
    case 'ice':
      if (!tgt.frozen) disorder(battle, src, tgt, 'freeze')
      if (alive(tgt)) freeze(battle, src, tgt, base)
  }
}

/** The foe has outlived the break. */
function reel(battle: Battle, src: BattleUnit, tgt: BattleUnit, e: ElementId, base: number): void {
  battle.delay(tgt, TUNING.brokenDelay)
  interrupt(battle, tgt)
  if (tgt.shield > 0) {
    tgt.shield = 0
    tgt.shieldT = 0
    battle.push({ t: 'status', u: tgt, text: 'Щит разрушен' })
  }
  breakEffect(battle, src, tgt, e, base)
  if (alive(tgt)) battle.tell('break', src, tgt)
}

/** Allies held by this foe come free. */
function freePrisoners(battle: Battle, foe: BattleUnit): void {
  for (const u of battle.allies) if (u.swallowed?.by === foe) release(u)
}

/** Spoils the blow that a foe prepares. */
export function interrupt(battle: Battle, foe: BattleUnit): void {
  if (foe.charging === null && !foe.lockTarget) return
  foe.charging = null
  foe.lockTarget = null
  battle.push({ t: 'text', text: `${foe.name}: подготовка прервана!` })
}

/** Damage as a break deals it, before defences, for mechanics that strike like one. */
export function breakDmg(src: BattleUnit, tgt: BattleUnit, m: number): number {
  return breakBase(src.lvl) * (1 + sv(src, 'breakE')) * (1 + sv(src, 'breakDmgP')) * m * toughShare(tgt)
}

/** Breaks a foe. */
export function doBreak(battle: Battle, src: BattleUnit, tgt: BattleUnit, e: ElementId): void {
  battle.tell('breaking', tgt)
  tgt.broken = true
  tgt.tough = 0
  freePrisoners(battle, tgt)
  battle.tell('breach', src, giver(battle))
  battle.tell('broke', src, tgt)

  const base = breakBase(src.lvl) * (1 + sv(src, 'breakE'))
  const { coef } = ELEMENTS[e]
  battle.push({ t: 'break', u: tgt, e, text: `ПРОБИТИЕ! ${BREAK_EFFECT[e]}` })
  const plain = base * coef * toughShare(tgt)
  if (src.side === 'ally') battle.tell('breakHit', src, tgt, e, plain)
  const fixed = plain * (1 + sv(src, 'breakDmgP'))
  battle.hit(src, tgt, 0, { fixed, e, isDot: true, label: 'Пробитие' })
  if (alive(tgt)) battle.tell('breakDealt', src, tgt)
  if (alive(tgt)) reel(battle, src, tgt, e, base)
  battle.tell('breakDone', src, tgt)
}
