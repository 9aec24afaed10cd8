// Geglamain: at two moons she becomes the sword, acts at once, and sharpens each cut with her allies' health.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import { tryFreeze } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import { setBuff } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { clamp } from '../../../core/math.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { hpDown } from '../shared-rules.ts'
import { SWORD } from '../titles.ts'
import { byLevel, crowded, dropBuff, fives } from '../tools.ts'
import { SWORD_CRIT } from './row.ts'

const numbers = tuning({
  gmCrit: 0.5,
  /** Share of each ally's max hit points that a cut takes; the attack that it buys, and its limit. */
  gmDrain: 0.04,
  gmAtk: 5.4,
  gmAtkCap: 1.8,
  gmSyzMax: 3,
  gmUltBonus: 0.2,
})

const BORROWED = 'Чужая кровь'
/** So many moons make her the sword. */
const FULL = 2

function enterTrans(battle: Battle, u: BattleUnit): void {
  if (u.flags.trans) return
  u.flags.trans = true
  setBuff(u, SWORD, 'critR', battle.ask('transK', u)?.crit ?? TUNING.gmCrit)
  battle.tell('transIn', u)
  battle.push({ t: 'trans', u, on: true })
  battle.push({ t: 'status', u, text: SWORD })
  if (u === battle.current) return battle.hasten(u, 1)
  u.av = 0
  battle.push(battle.orderSnap(battle.current))
}

function leaveTrans(battle: Battle, u: BattleUnit): void {
  u.flags.trans = false
  dropBuff(u, SWORD)
  battle.tell('transOut', u)
  battle.push({ t: 'trans', u, on: false })
}

export function syzygy(battle: Battle, u: BattleUnit, d: number): void {
  if (!alive(u) || u.charId !== 'geglamain') return
  const { flags } = u
  const v = clamp((flags.syz ?? 0) + d, 0, flags.syzMax ?? TUNING.gmSyzMax)
  flags.syz = v
  battle.push({ t: 'stack', u, key: 'Syz', v, ...(d > 0 && { text: `Бельтуга ${v}`, col: '#a8d8ff' }) })
  if (v >= FULL) enterTrans(battle, u)
}

function gmDrain(battle: Battle, u: BattleUnit): void {
  if (!u.flags.trans) return
  let got = 0
  for (const ally of battle.livingAllies) {
    const v = ally === u ? 0 : toll(ally)
    if (v <= 0) continue
    got += v
    ally.hp -= v
    battle.push({ t: 'dmg', u: ally, src: u, v, crit: false, e: 'ice', hp: ally.hp, shield: ally.shield, label: SWORD })
    battle.tell('hpLost', ally, v)
    hpDown(battle, ally)
  }
  setBuff(u, BORROWED, 'atkP', sharpness(battle, u, got))
}

/** What a cut takes of an ally: never the last point. */
const toll = ({ hp, maxHp }: BattleUnit): number => Math.min(Math.round(maxHp * TUNING.gmDrain), hp - 1)

/** The attack that so much health buys. */
function sharpness(battle: Battle, u: BattleUnit, got: number): number {
  const cap = battle.ask('transK', u)?.cap ?? TUNING.gmAtkCap
  return Math.min(cap, (TUNING.gmAtk * got) / Math.max(1, u.base.atk ?? 0)) + battle.sum('drainExtra', u, got)
}

kit('geglamain', {
  start(battle, u) {
    if (battle.eidOn(u, 6)) u.flags.syzMax = TUNING.gmSyzMax + 1
  },

  ability: (_battle, { kit, flags }, kind) => (kind === 'skill' && flags.trans && kit.moon ? { ab: kit.moon, kind } : undefined),

  begin(battle, u, { kind }) {
    if (kind === 'skill' && !u.flags.trans && battle.hasBonus(u, 'a4')) u.flags.advanceAfter = 0.1
  },

  acted: (_battle, u) => dropBuff(u, BORROWED),

  turnEnd(battle, u) {
    if (u.flags.trans && !u.flags.syz) leaveTrans(battle, u)
  },

  dmg: (battle, u, _foe, { kind }) => (kind === 'ult' && u.flags.trans && battle.hasBonus(u, 'a6') ? TUNING.gmUltBonus : 0),
  transK: (battle, u) => ({ crit: byLevel(u, 'talent', SWORD_CRIT), cap: TUNING.gmAtkCap * battle.traceTalent(u) }),
  drainExtra: (battle, u, got) => (got > 0 && battle.eidOn(u, 4) ? 0.3 : 0),

  transIn(battle, u) {
    if (battle.hasBonus(u, 'a2')) setBuff(u, SWORD, 'res', 0.35)
    if (battle.eidOn(u, 1)) setBuff(u, SWORD, 'critD', 0.25)
    if (battle.eidOn(u, 6)) syzygy(battle, u, 1)
  },

  transOut(battle, u) {
    if (battle.eidOn(u, 2)) for (const ally of battle.livingAllies) if (ally !== u) battle.heal(u, ally, ally.maxHp * 0.1)
  },

  auto: (battle, u, _hurt, target) =>
    u.flags.trans ? { skill: true, target: crowded(battle) } : { skill: battle.sp >= 1, target },
})

fives({ locked: (_battle, u, command) => command === 'basic' && !!u.flags.trans })

effects({
  syzygy: (battle, { v }, _src, { actor }) => syzygy(battle, actor, Number(v)),
  gmDrain: (battle, _f, _src, { actor }) => gmDrain(battle, actor),

  transNow(battle) {
    const u = battle.ally('geglamain')
    if (!u) return
    u.flags.syz = Math.max(u.flags.syz ?? 0, FULL)
    enterTrans(battle, u)
    battle.push({ t: 'stack', u, key: 'Syz', v: u.flags.syz })
  },
})

previews({
  gmDrain(battle, _f, _src, { action: { actor: u }, lend, pay }) {
    if (!u.flags.trans) return
    let got = 0
    for (const ally of battle.livingAllies) {
      const v = ally === u ? 0 : toll(ally)
      if (v <= 0) continue
      got += v
      pay(ally, v)
    }
    lend(u, { s: 'atkP', v: sharpness(battle, u, got), name: BORROWED })
  },
})

techniques({
  geglamainTech(battle, src) {
    for (const foe of battle.living) tryFreeze(battle, src, foe, 1)
    battle.gainEnergy(src, 15)
    syzygy(battle, src, 1)
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Her moons, and their limit where it is not the usual one. */
    syz?: number
    syzMax?: number
    /** She is the sword. */
    trans?: boolean
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** She becomes the sword, or herself again. */
    trans: { u: BattleUnit; on: boolean }
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** `v` moons; the sword takes the allies' health; she becomes it at once. */
    syzygy: true
    gmDrain: true
    transNow: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** own: the sword's crit rate and the limit of its attack; attack beyond it for `got` health; she becomes it, stops being it. */
    transK(): { crit?: number; cap?: number }
    drainExtra(got: number): number
    transIn(): void
    transOut(): void
  }
}
