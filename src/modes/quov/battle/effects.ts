// What blessings and curios do at the moments of a battle, by the kind of their effects.

import { dmgCalc } from '../../../battle/abilities/damage.ts'
import { onZero } from '../../../battle/abilities/defeat.ts'
import { DOT_ELEM, DOT_NAME } from '../../../battle/abilities/dots.ts'
import { tryFreeze } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { alive, round3 } from '../../../battle/stats.ts'
import { beside } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { ELEMENT_KEYS, type ElementId } from '../../../core/elements.ts'
import { inLang, t } from '../../../core/language.ts'
import { counted } from '../../../core/plural.ts'
import { val } from '../tables.ts'
import type { EffectKind, QuovEffect } from '../types.ts'
import type { BlessContext } from './bless.ts'
import { addCritBoost, addGrit } from './boosts.ts'
import type { QuovTableEntry } from './table.ts'

type NumberOf = { [K in keyof QuovEffect]-?: number extends QuovEffect[K] ? K : never }[keyof QuovEffect]

interface Deed {
  readonly f: QuovEffect
  /** Of the source. */
  readonly name: string
  readonly ctx: BlessContext
  /** A number of the effect at the level of its source; 0 when it has none. */
  num(key: NumberOf): number
}

type Rule = (battle: Battle, deed: Deed) => void

/** The buff that an effect gives, named after its source unless it says otherwise. */
const buffOf = ({ f, name, num }: Deed) => ({ s: f.s ?? 'atkP', v: num('v'), turns: num('turns') || 1, name: f.name ?? name })

/** So many blows of a random element at the main target, for as long as it stands. */
function strikes(battle: Battle, u: BattleUnit | undefined, tgt: BattleUnit, count: number, m: number, tough: number): void {
  if (!u) return
  for (let n = 0; n < count && alive(tgt); n++) {
    battle.hit(u, tgt, m, { e: battle.rng.pick(ELEMENT_KEYS), kind: 'follow', tough, label: 'Послевкусие' })
  }
}

const EFFECTS: Readonly<Record<EffectKind, Rule>> = {
  // On the party.
  shield(battle, { f, ctx, num }) {
    for (const u of quovWho(battle, f, ctx)) battle.giveShield(u, u.maxHp * num('m'), num('turns'))
  },
  heal(battle, { f, ctx, num }) {
    for (const u of quovWho(battle, f, ctx)) battle.heal(u, u, u.maxHp * num('m'))
  },
  lowHeal(battle, { ctx: { u }, num }) {
    if (alive(u) && u.hp < u.maxHp * num('below')) battle.heal(u, u, u.maxHp * num('m'))
  },
  splash(battle, { ctx: { src = null, u, amt = 0 }, num }) {
    for (const ally of battle.livingAllies) if (ally !== u) battle.heal(src, ally, amt * num('m'))
  },
  healAllBuff(battle, deed) {
    for (const u of battle.livingAllies) {
      battle.heal(deed.ctx.src ?? null, u, u.maxHp * deed.num('m'))
      battle.addBuff(u, buffOf(deed), true)
    }
  },
  energy(battle, { f, name, ctx, num }) {
    const by = ctx.src ?? ctx.u
    if (f.once && !(by && quovOnce(battle, by, name))) return
    for (const u of quovWho(battle, f, ctx)) battle.gainEnergy(u, num('v'))
  },
  energyP(battle, { ctx: { u }, num }) {
    if (u) battle.gainEnergy(u, u.maxEnergy * num('v'))
  },
  grit(battle, { f, ctx, num }) {
    for (const u of quovWho(battle, f, ctx)) addGrit(u, num('n'))
  },
  critBoost(_battle, { ctx: { u }, num }) {
    if (u) addCritBoost(u, num('n'), num('max'))
  },
  buff(battle, deed) {
    for (const u of quovWho(battle, deed.f, deed.ctx)) battle.addBuff(u, buffOf(deed))
  },
  buffPair(battle, deed) {
    const { src, u } = deed.ctx
    for (const ally of new Set([src, u])) if (ally) battle.addBuff(ally, buffOf(deed))
  },
  advance(battle, { ctx: { src }, num }) {
    if (!alive(src)) return
    const { flags } = src
    flags.advanceAfter = Math.max(flags.advanceAfter ?? 0, num('v'))
    flags.cbPending = (flags.cbPending ?? 0) + num('cb')
    battle.push({ t: 'status', u: src, text: 'Нетленная победа' })
  },
  hpToShield(battle, { num }) {
    for (const u of battle.livingAllies) {
      const lost = Math.min(u.hp - 1, Math.round(u.maxHp * num('cost')))
      if (lost <= 0) continue
      u.hp -= lost
      const { hp, shield } = u
      battle.push({ t: 'dmg', u, src: u, v: lost, crit: false, e: 'phys', hp, shield, label: 'Резервирование' })
      battle.giveShield(u, lost * num('m'), num('turns'))
      // Nothing answers it, and it was the first time all the same.
      if (u.hp < 0.5 * u.maxHp) u.flags.lowSeen = true
    }
  },
  resFull(battle, { num }) {
    const res = battle.quov?.res
    if (!res) return
    if (res.on) res.energy = res.max
    res.dmg += num('dmg')
  },
  spCost(battle, { name, num }) {
    const n = num('n')
    battle.sp = Math.max(0, battle.sp - n)
    battle.push({
      t: 'text',
      text: t(
        `${name}: отряд теряет ${counted(n, 'очко навыка|очка навыка|очков навыка', 'skill point|skill points')}.`,
        `${inLang(name)}: the party loses ${counted(n, 'очко навыка|очка навыка|очков навыка', 'skill point|skill points')}.`,
      ),
    })
  },

  // Shields that strike.
  quake(battle, { ctx: { u, hits = [] }, num }) {
    if (!u?.shield) return
    const others = battle.livingAllies.reduce((sum, ally) => (ally === u ? sum : sum + ally.shield), 0)
    const fixed = u.shield * num('m') + others * num('team')
    for (const foe of hits) if (alive(foe)) battle.hit(u, foe, 0, { fixed, e: 'phys', label: 'Дрожь' })
  },
  quakeBack(battle, { ctx: { u, src, shieldBefore = 0 }, num }) {
    if (!u || !src || shieldBefore <= 0) return
    const damage = dmgCalc(battle, u, src, 0, { fixed: shieldBefore * num('m'), e: 'phys' }, false)
    rawDmg(battle, u, src, damage, 'Дрожь', 'phys', true)
  },

  // Health and healing that strike.
  hpDmg(battle, { ctx, num }) {
    const tgt = quovMain(ctx)
    if (ctx.u && tgt) battle.hit(ctx.u, tgt, 0, { fixed: ctx.u.hp * num('m'), label: 'Гадратес' })
  },
  dewCharge(_battle, { ctx: { u, amt = 0 }, num }) {
    if (u) u.flags.dew = Math.min(2 * u.maxHp, (u.flags.dew ?? 0) + amt * num('m'))
  },
  dew(battle, { ctx, num }) {
    const tgt = quovMain(ctx)
    const dew = ctx.u?.flags.dew
    if (!ctx.u || !dew || !tgt) return
    ctx.u.flags.dew = 0
    battle.hit(ctx.u, tgt, 0, { fixed: dew * (1 + num('bonus')), label: 'Капля росы' })
  },

  // Ice.
  freezeAll(battle, { num }) {
    for (const foe of battle.living) tryFreeze(battle, battle.livingAllies[0] ?? null, foe, num('chance'))
  },
  hitFreeze(battle, { ctx: { u = null, hits = [] }, num }) {
    for (const foe of hits) {
      if (!alive(foe)) continue
      const count = (foe.flags.quovHits ?? 0) + 1
      const due = count >= num('n')
      foe.flags.quovHits = due ? 0 : count
      if (due) tryFreeze(battle, u, foe, num('chance'))
    }
  },
  dissocFrozen(battle, { ctx: { u, hits = [] }, num }) {
    for (const foe of hits) {
      if (!u || !alive(foe) || !foe.frozen || foe.flags.dissoc) continue
      if (!battle.rng.chance(battle.effectChance(u, foe, num('chance')))) continue
      foe.flags.dissoc = { src: u, bonus: num('bonus') }
      battle.push({ t: 'status', u: foe, text: 'Распад', debuff: true })
    }
  },

  // What goes on cracking.
  dotPop(battle, { ctx: { u, hits = [] }, num }) {
    for (const foe of hits) {
      const dot = alive(foe) ? battle.rng.pick(foe.dots) : undefined
      const src = dot?.src ?? u
      if (!dot || !src) continue
      const { type, dmg, stacks } = dot
      const o = { e: DOT_ELEM[type], isDot: true, dot: true, label: DOT_NAME[type] }
      battle.hit(src, foe, 0, { ...o, fixed: dmg * stacks * num('m') })
    }
  },
  spread(battle, { ctx: { src, tgt, e, dmg = 0 }, num }) {
    if (!src || !tgt) return
    const o = { fixed: dmg * num('m'), e, isDot: true, label: 'Пробитие' }
    for (const foe of beside(battle, tgt)) battle.hit(src, foe, 0, o)
  },
  foeDebuff(battle, deed) {
    const { ctx, num } = deed
    for (const foe of ctx.hits ?? []) {
      if (!alive(foe)) continue
      const { s, v, turns, name } = buffOf(deed)
      const had = foe.buffs.find((buff) => buff.name === name && buff.s === s)
      const sum = round3(Math.min(v * num('stack'), (had?.v ?? 0) + v))
      battle.addBuff(foe, { s, v: sum, turns, name, debuff: true, src: ctx.u }, !!had)
    }
  },
  delay(battle, { ctx: { tgt }, num }) {
    if (alive(tgt)) battle.delay(tgt, num('v'))
  },
  foeHpCut(battle, { f, name, num }) {
    for (const u of battle.living) {
      const share = (u.data.boss && f.boss ? num('boss') : num('m')) || 0
      const v = Math.min(u.hp - 1, Math.round(u.maxHp * share))
      if (v <= 0) continue
      u.hp -= v
      battle.push({ t: 'dmg', u, src: null, v, crit: false, e: 'imag', hp: u.hp, shield: u.shield, label: name })
    }
  },

  // Blows after the blow.
  aftertaste(battle, { f, ctx, num }) {
    const tgt = quovMain(ctx)
    if (tgt && alive(ctx.u)) strikes(battle, ctx.u, tgt, f.broken && tgt.broken ? 2 : 1, num('m'), 5)
  },
  vine(_battle, { ctx: { u }, num }) {
    if (u) u.flags.vine = Math.min(num('max'), (u.flags.vine ?? 0) + 1)
  },
  vineRelease(battle, { ctx, num }) {
    const tgt = quovMain(ctx)
    const count = ctx.u?.flags.vine
    if (!alive(ctx.u) || !count || !tgt) return
    ctx.u.flags.vine = 0
    strikes(battle, ctx.u, tgt, count, num('m'), 3)
  },
}

/** Whom an effect is for. */
function quovWho(battle: Battle, { who }: QuovEffect, { u, src }: BlessContext): BattleUnit[] {
  if (who === 'allies') return battle.livingAllies
  const one = who === 'src' ? src : u
  return one?.side === 'ally' ? [one] : []
}

/** The first living foe of those that were struck. */
function quovMain({ hits = [] }: BlessContext): BattleUnit | null {
  return hits.find(alive) ?? null
}

/** Whether an effect of this name may act on a unit: it does so once for each turn served. */
function quovOnce(battle: Battle, { flags }: BattleUnit, name: string): boolean {
  if (flags[`once_${name}`] === battle.round) return false
  flags[`once_${name}`] = battle.round
  return true
}

/** Damage past shields, bonuses and everything that answers a blow. Returns what was lost. */
function rawDmg(
  battle: Battle,
  src: BattleUnit | null,
  tgt: BattleUnit,
  amount: number,
  label: string,
  e: ElementId = 'phys',
  spare = false,
): number {
  if (!alive(tgt)) return 0
  const lost = Math.min(Math.max(1, Math.round(amount)), spare ? tgt.hp - 1 : tgt.hp)
  if (lost <= 0) return 0
  tgt.hp -= lost
  battle.push({ t: 'dmg', u: tgt, src, v: lost, crit: false, e, hp: tgt.hp, shield: tgt.shield, label, dot: false })
  if (tgt.hp <= 0) onZero(battle, tgt, src)
  return lost
}

/** Carries out one effect; a kind that nobody knows does nothing. */
export function blessFx(battle: Battle, { f, lvl, name }: QuovTableEntry, ctx: BlessContext): void {
  const rule: Rule | undefined = f.do && EFFECTS[f.do]
  rule?.(battle, { f, name, ctx, num: (key) => val(f[key] ?? 0, lvl) })
}
