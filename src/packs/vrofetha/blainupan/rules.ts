// Blainupan: a series of basic attacks that ends in thunder, or in a skill that breaks.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { boost, commandOf, passives } from '../../../battle/cones/passives.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, atkOf } from '../../../battle/stats.ts'
import { gift, lands } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { clamp } from '../../../core/math.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { vrofethaLink } from '../link.ts'

const numbers = tuning({
  seriesMax: 3,
  voltTough: 0.64,
  chainEnergy: 10,
})

const full = ({ flags }: BattleUnit): boolean => flags.series === TUNING.seriesMax

function setSeries(battle: Battle, u: BattleUnit | undefined, level: number): void {
  const v = clamp(level, 0, TUNING.seriesMax)
  if (u?.charId !== 'blainupan' || v === (u.flags.series ?? 0)) return
  u.flags.series = v
  battle.push({ t: 'series', u, v })
}

function blainupanFeed(battle: Battle, u: BattleUnit): void {
  if (!battle.eidOn(u, 4)) return
  for (const ally of battle.livingAllies) if (ally !== u && ally.elem === 'elec') battle.gainEnergy(ally, 5)
}

function afterThunder(battle: Battle, u: BattleUnit, foe: BattleUnit | null): void {
  if (battle.eidOn(u, 1)) battle.addBuff(u, gift(u, 1, 'err', 0.12, 2), true)
  if (battle.hasBonus(u, 'a6') && alive(foe) && lands(battle, u, foe, 1)) battle.addDot(u, foe, 'shock', atkOf(u) * 0.6, 2)
}

kit('blainupan', {
  ability: (_battle, u, kind) =>
    kind === 'basic' && full(u) && u.kit.enhanced ? { ab: u.kit.enhanced, kind: 'enhanced' } : undefined,

  toughMult: (battle, u, { volt }) =>
    volt && full(u) ? 1 + TUNING.voltTough * battle.traceTalent(u) + battle.sum('voltUp', u) : 1,

  /** Whom she is nearest to breaking. */
  autoTarget: (_battle, _u, foes) =>
    foes.filter(({ broken, tough, weak }) => !broken && tough > 0 && weak.includes('elec')).sort((a, b) => a.tough - b.tough)[0],

  auto: (battle, u, _hurt, target) => ({ skill: full(u) && battle.sp >= 2 && !target.broken }),

  chainGift: (battle, u) => (vrofethaLink(battle, u) && battle.hasBonus(u, 'a2') ? TUNING.chainEnergy : 0),
  voltUp: (battle, u) => (battle.eidOn(u, 2) ? 0.1 : 0),

  allyBreak(battle, u) {
    if (battle.hasBonus(u, 'a4')) battle.gainEnergy(u, 5)
  },

  allyChained(battle, u, striker) {
    if (striker === u) blainupanFeed(battle, u)
  },

  dmg(battle, u, foe, { kind }) {
    const charged = u.flags.zaryad && commandOf(kind) === 'basic' ? 0.45 : 0
    return kind === 'enhanced' && foe.broken && battle.eidOn(u, 2) ? charged + 0.3 : charged
  },

  act(battle, u, kind, { main }) {
    const { flags } = u
    if (kind === 'skill' && battle.eidOn(u, 6)) flags.zaryad = 8
    if (flags.zaryad && commandOf(kind) === 'basic') flags.zaryad--
    if (kind === 'ult') blainupanFeed(battle, u)
    if (kind === 'enhanced') afterThunder(battle, u, main)
  },
})

effects({
  series: (battle, _f, src) => setSeries(battle, src, (src.flags.series ?? 0) + 1),
  seriesReset: (battle, _f, src) => setSeries(battle, src, 0),
  seriesFull: (battle) => setSeries(battle, battle.ally('blainupan'), TUNING.seriesMax),
})

techniques({
  blainupanTech(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 0.5, { e: 'elec', tough: 10, kind: 'tech' })
  },
})

passives({
  battery: {
    follow: (battle, w, [, err]) => boost(battle, w, 'err', err, 2, true),
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface AbilityEffect {
    /** The hit takes more toughness from a full series. */
    volt?: boolean
  }
  interface EffectKinds {
    /** The source's series grows by one, or ends; that of the party's Blainupan is filled. */
    series: true
    seriesReset: true
    seriesFull: true
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    series: { u: BattleUnit; v: number }
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Added to what a full series does to the toughness damage of the skill. */
    voltUp(): number
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    series?: number
    /** Attacks that the sixth eidolon still strengthens. */
    zaryad?: number
  }
}
