// Klidryfax in battle: the signature and the shackles that she puts on foes, the gynoids that she brings, and the capsule that
// saves her once.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import { purify } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { battleFields } from '../../../battle/fields.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, coneP, healthiest } from '../../../battle/stats.ts'
import { type BattleUnit, makeBuff, makeSummon } from '../../../battle/unit.ts'
import { traceRatio } from '../../../core/trace-levels.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { GYNOIDS, SHACKLE, SIG } from '../titles.ts'
import { tromito } from '../tools.ts'
import { gynoids, setSig } from './gynoids.ts'

const numbers = tuning({
  /** Vulnerability of the foe with the signature. */
  klidryfaxMark: 0.1,
  klidryfaxShackle: 0.5,
  klidryfaxShackleTough: 5,
  klidryfaxShackleN: 2,
  /** Advance of the gynoids when their target falls. */
  klidryfaxJump: 0.5,
  /** The way to her next turn from the capsule, and the share of health that she comes back with. */
  klidryfaxCapsuleAv: 100,
  klidryfaxCapsuleHp: 0.5,
})

battleFields(() => ({ tromitoSig: null }))

/** Shackles a foe for `count` of its turns, or for those that it has left when they are more. */
export function shackle(battle: Battle, src: BattleUnit, foe: BattleUnit, count: number): void {
  if (!alive(foe)) return
  const n = Math.max(foe.flags.shackle?.n ?? 0, count + battle.sum('shackleMore', src))
  setShackles(foe, src, n)
  battle.push({ t: 'shackle', u: foe, n })
}

function setShackles(foe: BattleUnit, src: BattleUnit, n: number): void {
  foe.flags.shackle = n ? { src, n } : null
  foe.buffs = foe.buffs.filter(({ s }) => s !== 'shackle')
  if (n) foe.buffs.push(makeBuff({ s: 'shackle', v: n, turns: 999, name: SHACKLE, debuff: true, perm: true, src }))
}

function gynoidsIn(battle: Battle, owner: BattleUnit): void {
  // Their own speed is what the turn order counts with.
  const spd = TUNING.gynoidSpd * (1 + battle.sum('gynoidSpd', owner))
  const av = TUNING.avBase / TUNING.gynoidSpd
  const u = makeSummon('gynoids', owner, spd, { name: GYNOIDS, elem: 'quant', av, flags: { squad: 0 } })
  battle.summons.push(u)
  battle.push({ t: 'gynoids', u, owner, on: true })
}

/** Marks and shackles a foe, and the gynoids are next. */
function arrest(battle: Battle, src: BattleUnit, foe: BattleUnit | null): void {
  if (foe) {
    setSig(battle, foe)
    shackle(battle, src, foe, TUNING.klidryfaxShackleN)
  }
  for (const summon of gynoids(battle)) summon.av = 0
}

/** Her capsule has brought her back. */
function land(battle: Battle, u: BattleUnit): void {
  if (u.flags.away !== 'capsule') return
  u.flags.away = undefined
  battle.push({ t: 'capsule', u, on: false, text: 'Снова в строю', hp: u.hp })
}

kit('klidryfax', {
  stands: gynoidsIn,
  back: land,

  sigUp: (battle, u) => (u.tr ? (traceRatio('skill', u.tr.skill) - 1) * 0.2 : 0) + (battle.hasBonus(u, 'a2') ? 0.1 : 0),
  gynoidSpd: (battle, u) => (battle.eidOn(u, 2) ? 0.2 : 0),
  capsuleUp: (battle, u) => (battle.eidOn(u, 4) ? 0.3 : 0),
  shackleMore: (battle, u) => (battle.eidOn(u, 6) ? 1 : 0),
  cheer: () => 'Зал аплодирует стоя. Как велено!',

  gynoidHit(battle, u) {
    if (battle.hasBonus(u, 'a4')) battle.gainEnergy(u, 5)
  },

  dmg(battle, u, _foe, { kind, label }) {
    return (label === SHACKLE && battle.hasBonus(u, 'a6')) || (kind === 'skill' && battle.eidOn(u, 1)) ? 0.3 : 0
  },

  // The further blows of the attack that sent her into the capsule don't reach it.
  guard: (_battle, { flags }) => flags.away === 'capsule',

  autoTarget: ({ tromitoSig }) => (alive(tromitoSig) ? tromitoSig : undefined),
  auto(battle) {
    const target = healthiest(battle)
    return { skill: battle.sp >= 1 && !(target === battle.tromitoSig && target?.flags.shackle), target }
  },
})

effects({
  arrest(battle, _f, src, { actor, targets: { main }, hits }) {
    if (alive(main)) hits.add(main)
    arrest(battle, src, main)
    if (gynoids(battle).length) battle.push({ t: 'status', u: actor, text: 'Гиноиды, огонь!', col: '#7ab4ff' })
  },

  shackle(battle, { n = 1 }, src, { targets: { main } }) {
    if (main) shackle(battle, src, main, n)
  },

  shackleAll(battle, { n = 1 }, src) {
    for (const foe of battle.living) shackle(battle, src, foe, n)
  },
})

techniques({
  klidryfaxTech: (battle, src) => arrest(battle, src, healthiest(battle)),
})

tromito({
  save(battle, u) {
    const { flags } = u
    if (u.charId !== 'klidryfax' || flags.capsuleUsed) return false
    purify(u)
    Object.assign(u, { hp: 1, shield: 0, shieldT: 0, taunt: 0, av: TUNING.klidryfaxCapsuleAv })
    flags.capsuleUsed = true
    flags.cocoon = null
    flags.away = 'capsule'
    battle.push({ t: 'capsule', u, on: true, text: 'На корабле' })
    battle.push(battle.orderSnap(battle.current))
    return true
  },

  held(battle, u) {
    if (u.flags.away !== 'capsule') return undefined
    u.hp = Math.max(u.hp, Math.round(u.maxHp * (TUNING.klidryfaxCapsuleHp + battle.sum('capsuleUp', u))))
    land(battle, u)
    battle.push({ t: 'heal', u, v: 0, hp: u.hp })
    return undefined
  },

  foeTurn(battle, foe) {
    const { shackle } = foe.flags
    if (!shackle) return
    const { src } = shackle
    const tough = TUNING.klidryfaxShackleTough
    battle.hit(src, foe, TUNING.klidryfaxShackle, { e: 'quant', tough, anyTough: true, kind: 'follow', label: SHACKLE })
    const n = alive(foe) ? shackle.n - 1 : 0
    setShackles(foe, src, n)
    battle.push({ t: 'shackle', u: foe, n, tick: true })
  },

  fell(battle, foe) {
    if (foe !== battle.tromitoSig) return
    foe.buffs = foe.buffs.filter(({ name }) => name !== SIG)
    battle.tromitoSig = null
    const u = battle.ally('klidryfax')
    if (u) battle.gainEnergy(u, coneP(u, 'dusaithperydem', 3))
    const next = healthiest(battle)
    if (!next) return
    setSig(battle, next)
    for (const summon of gynoids(battle)) battle.advance(summon, TUNING.klidryfaxJump)
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Marks and shackles the main target and calls the gynoids; shackles it, or every foe, for `n` turns. */
    arrest: true
    shackle: true
    shackleAll: true
  }
  interface AbilityEffect {
    n?: number
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** The signature has moved to this foe. */
    mark: { u: BattleUnit; text: string }
    /** `n` shackles are left; `tick` when one has just struck. */
    shackle: { u: BattleUnit; n: number; tick?: boolean }
    capsule: { u: BattleUnit; on: boolean; text: string; hp?: number }
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Added to the signature's vulnerability, to the count of shackles, to the share of health after the capsule. */
    sigUp(): number
    shackleMore(): number
    capsuleUp(): number
  }
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** The foe with the signature. */
    tromitoSig: BattleUnit | null
  }
}
declare module '../../../battle/unit.ts' {
  interface Retreats {
    capsule: true
  }
  interface UnitFlags {
    capsuleUsed?: boolean
    /** Who shackled this foe, and for how many of its turns. */
    shackle?: { src: BattleUnit; n: number } | null
  }
}
