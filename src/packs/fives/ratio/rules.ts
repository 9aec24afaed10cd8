// Doctor Bloravis: he counts a foe's debuffs, and draws conclusions out of turn.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import { debuffCount } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { boost } from '../../../battle/cones/passives.ts'
import { battleFields } from '../../../battle/fields.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive, coneP } from '../../../battle/stats.ts'
import { gift, lands } from '../../../battle/trace-tools.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { FOLLY } from '../titles.ts'
import { best, dropBuff, fives, OWN } from '../tools.ts'

const numbers = tuning({
  /** A conclusion: its multiplier, its chance after the skill, and what each debuff adds to that. */
  bvFollow: 2.7,
  bvChance: 0.4,
  bvPerDebuff: 0.2,
  /** What each debuff gives his skill, and how many count. */
  bvSumCritR: 0.025,
  bvSumCritD: 0.05,
  bvSumMax: 6,
  /** The damage bonus of each debuff, and its limit. */
  bvDeduce: 0.1,
  bvDeduceMax: 0.5,
  bvFolly: 2,
  bvResDown: 0.1,
})

const COGITO = 'Вывод'
const SUM = 'Сумма посылок'
const LECTURE = 'Вводная лекция'

/** An attack out of turn that waits for the end of the action. */
export interface FollowJob {
  by: BattleUnit
  t: BattleUnit
  name: string
}

battleFields(() => ({ followJobs: null }))

function followQueue(battle: Battle): FollowJob[] {
  battle.followJobs ??= []
  return battle.followJobs
}

function conclude(battle: Battle, { by, t, name }: FollowJob): void {
  const foes = battle.living
  if (!alive(by) || !foes.length) return
  const foe = alive(t) ? t : battle.rng.pick(foes)
  outOfTurn(battle, by, { name, fid: 'cogito' }, () => {
    const m = TUNING.bvFollow * (by.charId === 'ratio' ? battle.traceTalent(by) : 1)
    battle.hit(by, foe, m, { e: 'imag', tough: 10, kind: 'follow', label: COGITO })
    battle.gainEnergy(by, 5)
    if (alive(foe)) battle.tell('cogitoHit', by, foe)
    return [foe]
  })
}

kit('ratio', {
  start: (battle, u) => battle.tell('raStart', u),

  allyAfter(battle, u, _actor, kind, hits) {
    const { folly } = u.flags
    if (!folly || !OWN.has(kind) || !hits.includes(folly.t)) return
    followQueue(battle).push({ by: u, t: folly.t, name: COGITO })
    if (--folly.n > 0) return
    dropBuff(folly.t, FOLLY)
    u.flags.folly = undefined
  },

  dmg(battle, u, foe) {
    const n = debuffCount(foe)
    return n >= 3 && battle.hasBonus(u, 'a6') ? Math.min(TUNING.bvDeduceMax, TUNING.bvDeduce * n) : 0
  },

  raStart(battle, u) {
    if (battle.eidOn(u, 1)) battle.gainEnergy(u, 30)
  },

  sumMax: (battle, u) => (battle.eidOn(u, 1) ? 4 : 0),
  follyN: (battle, u) => (battle.eidOn(u, 6) ? 1 : 0),

  cogitoHit(battle, u, foe) {
    if (battle.eidOn(u, 2)) battle.addBuff(foe, { debuff: true, ...gift(u, 2, 'vuln', 0.1, 2) })
    if (battle.eidOn(u, 4)) battle.gainEnergy(u, 10)
  },

  auto(battle) {
    const foe = best(battle.living.filter(debuffCount), debuffCount)
    return { skill: battle.sp >= 1, target: foe, strike: foe }
  },
})

fives({
  strike(battle) {
    const job = battle.over ? undefined : battle.followJobs?.shift()
    if (job) conclude(battle, job)
    return !!job
  },

  ultTarget(battle, u) {
    return u.charId === 'ratio' ? best(battle.living, ({ maxHp }) => maxHp) : undefined
  },
})

/** The debuffs of his target that strengthen his skill. */
function premises(battle: Battle, u: BattleUnit, foe: BattleUnit): number {
  return battle.hasBonus(u, 'a2') ? Math.min(TUNING.bvSumMax + battle.sum('sumMax', u), debuffCount(foe)) : 0
}

effects({
  summation(battle, _f, u, { targets: { main } }) {
    dropBuff(u, SUM)
    const n = main ? premises(battle, u, main) : 0
    if (!n) return
    u.buffs.push(
      makeBuff({ s: 'critR', v: TUNING.bvSumCritR * n, turns: 1, name: SUM }),
      makeBuff({ s: 'critD', v: TUNING.bvSumCritD * n, turns: 1, name: SUM }),
    )
    battle.push({ t: 'status', u, text: `Сумма посылок: ${n}` })
  },

  inference(battle, _f, src, { targets: { main } }) {
    if (!alive(main) || !battle.hasBonus(src, 'a4') || !lands(battle, src, main, 1)) return
    battle.addBuff(main, { s: 'res', v: -TUNING.bvResDown, turns: 2, name: 'Слабое звено довода', debuff: true, src })
  },

  cogito(battle, _f, by, { targets: { main } }) {
    if (!main || !battle.rng.chance(TUNING.bvChance + TUNING.bvPerDebuff * debuffCount(main))) return
    followQueue(battle).push({ by, t: main, name: COGITO })
  },

  folly(battle, _f, src, { targets: { main } }) {
    if (!alive(main)) return
    for (const foe of battle.enemies) dropBuff(foe, FOLLY)
    src.flags.folly = { t: main, n: TUNING.bvFolly + battle.sum('follyN', src) }
    battle.addBuff(main, { s: 'folly', v: 0, turns: 999, name: FOLLY, debuff: true, src })
    const turns = coneP(src, 'baptism', 6)
    if (!turns) return
    boost(battle, src, 'dmgP', coneP(src, 'baptism', 4), turns, true)
    boost(battle, src, 'followDefIgnore', coneP(src, 'baptism', 5), turns, true)
  },
})

previews({
  summation(battle, _f, u, { action, lend }) {
    const { main } = action.targets
    if (main) lend(u, { s: 'critD', v: TUNING.bvSumCritD * premises(battle, u, main), name: SUM })
  },
})

techniques({
  skeelTech(battle, src) {
    for (const foe of battle.living) battle.addBuff(foe, { s: 'spdP', v: -0.15, turns: 2, name: LECTURE, debuff: true, src })
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The foe that he has marked, and the conclusions that are left. */
    folly?: { t: BattleUnit; n: number }
  }
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    followJobs: FollowJob[] | null
  }
}
declare module '../../../core/content/stats.ts' {
  interface Stats {
    folly: true
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Crits for the target's debuffs; its resistance falls; a conclusion may follow; his mark. */
    summation: true
    inference: true
    cogito: true
    folly: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** own: the battle begins; further debuffs that count; further conclusions of a mark; a foe has outlived one. */
    raStart(): void
    sumMax(): number
    follyN(): number
    cogitoHit(foe: BattleUnit): void
  }
}
