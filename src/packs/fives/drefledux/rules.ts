// Drefledux: his skill lengthens the basic attack by up to three steps, paid in scales and skill points, and each hit feeds the next.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import type { ActionKind, HitOptions, TargetSet } from '../../../battle/hit-options.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { AbilityDef, AbilityEffect } from '../../../core/content/abilities.ts'
import { inRussian } from '../../../core/english/switch.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { STEEP } from '../curves.ts'
import { byLevel, crowded, fives } from '../tools.ts'

const numbers = tuning({
  /** Damage bonus of each beat of his heart, crit damage of each roar, and their limits. */
  dxRight: 0.1,
  dxRightMax: 6,
  dxRoar: 0.12,
  dxRoarMax: 4,
  dxScaleMax: 3,
  dxImagCritD: 0.24,
  dxEnergy: 15,
})

/** The same at his level, with the beats that a hit adds and the resistance that his longest attack ignores. */
export interface DragonNumbers {
  right: number
  roar: number
  rightMax: number
  rightStep: number
  leapPen: number
}

const TIERS = 3
/** The first hit that roars. */
const ROAR_FROM = 4
const TEAL = '#7ae8e0'

const isHeir = ({ charId }: BattleUnit): boolean => charId === 'drefledux'
const means = (battle: Battle, u: BattleUnit): number => battle.sp + (u.flags.scales ?? 0)
const prepared = ({ kit, flags }: BattleUnit): AbilityDef | undefined => kit.vrakmor?.[(flags.tier ?? 0) - 1]

export function drefleduxK(battle: Battle, u: BattleUnit): DragonNumbers {
  const { dxRight: right, dxRoar: roar, dxRightMax: rightMax } = TUNING
  return { right, roar, rightMax, rightStep: 1, leapPen: 0, ...battle.ask('drefleduxK', u) }
}

/** One step up, or back to the plain attack when there is none or it can't be paid. */
export function vrakmor(battle: Battle, u: BattleUnit): void {
  if (!u.kit.vrakmor) return
  const next = (u.flags.tier ?? 0) + 1
  u.flags.tier = next <= TIERS && means(battle, u) >= next ? next : 0
  battle.push({ t: 'stack', u, key: 'Tier', v: u.flags.tier, text: inRussian((prepared(u) ?? u.kit.basic).name), col: TEAL })
}

export function addScales(battle: Battle, u: BattleUnit | undefined, n: number): void {
  if (!alive(u) || !isHeir(u)) return
  const v = Math.min(TUNING.dxScaleMax, (u.flags.scales ?? 0) + n)
  u.flags.scales = v
  battle.push({ t: 'stack', u, key: 'Scale', v, text: `Чешуя ${v}`, col: TEAL })
}

function drefleduxStrike(
  battle: Battle,
  src: BattleUnit,
  { main, adj: near }: TargetSet,
  f: AbilityEffect,
  hitSet: Set<BattleUnit>,
  kind: ActionKind,
): void {
  if (!alive(main)) return
  const { m = 0, hits = 1, adj, adjFrom = 1, tough = 10, adjTough = 0 } = f
  const { flags } = src
  const k = isHeir(src) ? drefleduxK(battle, src) : undefined
  const resPen = k && flags.leap ? k.leapPen : 0
  flags.leap = false
  if (resPen) flags.e6 = 0
  const sideHits = hits - adjFrom + 1
  const strike = (foe: BattleUnit, share: number, o: HitOptions): void => {
    if (!alive(foe)) return
    battle.hit(src, foe, share, { e: 'imag', kind, resPen, ...o })
    hitSet.add(foe)
  }
  for (let i = 1; i <= hits && !battle.over; i++) {
    if (f.roar && i >= ROAR_FROM) {
      flags.roar = Math.min(TUNING.dxRoarMax, (flags.roar ?? 0) + 1)
      flags.roared = (flags.roared ?? 0) + 1
    }
    strike(main, m / hits, { tough: tough / hits, label: i > 1 ? `Удар ${i}` : undefined })
    if (adj && i >= adjFrom) for (const foe of near) strike(foe, adj / sideHits, { tough: adjTough / sideHits })
    if (k) flags.right = Math.min(k.rightMax, (flags.right ?? 0) + k.rightStep)
    if (!alive(main) && !near.some(alive)) break
  }
  if (k) battle.push({ t: 'stack', u: src, key: 'Right', v: flags.right ?? 0, text: `Сердце ${flags.right}`, col: TEAL })
}

kit('drefledux', {
  start(battle, u) {
    if (battle.hasBonus(u, 'a2')) battle.gainEnergy(u, TUNING.dxEnergy)
  },

  ability(_battle, u, kind) {
    const ab = kind === 'basic' && prepared(u)
    return ab ? { ab, kind: 'enhanced' } : undefined
  },

  allyUlt(battle, u, user) {
    const { flags } = u
    if (user !== u) flags.e6 = battle.eidOn(u, 6) ? Math.min(3, (flags.e6 ?? 0) + 1) : 0
    else if (u !== battle.current) Object.assign(flags, { right: 0, ...(!battle.ask('keepRoar', u) && { roar: 0 }) })
  },

  turnEnd(battle, u) {
    const { flags } = u
    flags.right = 0
    flags.roar = battle.ask('keepRoar', u) ? Math.min(TUNING.dxRoarMax, flags.roared ?? 0) : 0
    flags.roared = 0
  },

  act(battle, u, kind) {
    if (kind === 'ult' && battle.eidOn(u, 2)) addScales(battle, u, 1)
  },

  dmg: (battle, u) => (u.flags.right ? drefleduxK(battle, u).right * u.flags.right : 0),

  critD(battle, u, foe, { roarAt = u.flags.roar ?? 0 }) {
    const weak = foe.weak.includes('imag') && battle.hasBonus(u, 'a6')
    return drefleduxK(battle, u).roar * roarAt + (weak ? TUNING.dxImagCritD : 0)
  },

  drefleduxK: (battle, u) => ({
    right: TUNING.dxRight * battle.traceTalent(u),
    roar: TUNING.dxRoar * byLevel(u, 'skill', STEEP),
    leapPen: 0.15 * (u.flags.e6 ?? 0),
    ...(battle.eidOn(u, 1) && { rightStep: 2, rightMax: TUNING.dxRightMax + 2 }),
  }),

  keepRoar: (battle, u) => battle.eidOn(u, 4),
  ccRes: (battle, u) => (battle.hasBonus(u, 'a4') ? 0.35 : 0),

  auto(battle, u) {
    const have = means(battle, u)
    const { tier = 0, scales } = u.flags
    const wanted = have >= TIERS ? TIERS : have < 2 ? 0 : scales ? 2 : 1
    // A step that can't be paid any more is taken back by the next one.
    if (tier < wanted || tier > have) return { skill: true, target: u }
    return { skill: false, strike: wanted >= 2 ? crowded(battle) : undefined }
  },
})

fives({
  pay(battle, u, kind, { tier: cost = 0 }) {
    if (kind !== 'enhanced' || !isHeir(u)) return undefined
    if (means(battle, u) < cost) return 'refused'
    const { flags } = u
    const spent = Math.min(flags.scales ?? 0, cost)
    flags.scales = (flags.scales ?? 0) - spent
    battle.sp -= cost - spent
    flags.leap = cost === TIERS
    flags.tier = 0
    if (spent) battle.push({ t: 'stack', u, key: 'Scale', v: flags.scales, text: `Чешуя −${spent}`, col: TEAL })
    battle.push({ t: 'stack', u, key: 'Tier', v: 0 })
    return 'paid'
  },
})

effects({
  drefleduxStrike: (battle, f, src, { targets, hits, kind }) => drefleduxStrike(battle, src, targets, f, hits, kind),
  vrakmor: (battle, _f, _src, { actor }) => vrakmor(battle, actor),
  scales: (battle, { v }, _src, { actor }) => addScales(battle, isHeir(actor) ? actor : battle.ally('drefledux'), Number(v)),
})

previews({
  drefleduxStrike(battle, f, src, { action: { ability, targets, kind }, add }) {
    const { main } = targets
    if (!main) return
    const { m = 0, hits = 1, adj, tough = 10, adjTough = 0 } = f
    const k = drefleduxK(battle, src)
    const resPen = ability.tier === TIERS ? k.leapPen : 0
    const now = src.flags.right ?? 0
    let beats = now
    let roarAt = src.flags.roar ?? 0
    for (let i = 1; i <= hits; i++) {
      if (f.roar && i >= ROAR_FROM) roarAt = Math.min(TUNING.dxRoarMax, roarAt + 1)
      add(src, main, m / hits, { e: 'imag', kind, resPen, tough: tough / hits, extraBonus: k.right * (beats - now), roarAt })
      beats = Math.min(k.rightMax, beats + k.rightStep)
    }
    if (adj) for (const foe of targets.adj) add(src, foe, adj, { e: 'imag', kind, resPen, tough: adjTough })
  },
})

techniques({
  drefleduxTech(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 1.2, { e: 'imag', tough: 10 })
    addScales(battle, src, 1)
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The step that is prepared, and the scales that pay for steps. */
    tier?: number
    scales?: number
    /** Beats of his heart, roars, and those of this turn, which can outlive it. */
    right?: number
    roar?: number
    roared?: number
    /** The attack under way cost three points. */
    leap?: boolean
    e6?: number
  }
}
declare module '../../../battle/hit-options.ts' {
  interface HitOptions {
    /** The roars that a previewed hit would have. */
    roarAt?: number
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** `m` in `hits` blows; the next step of the basic attack; `v` scales. */
    drefleduxStrike: true
    vrakmor: true
    scales: true
  }
  interface AbilityEffect {
    /** The first blow that reaches the neighbours too; whether the later blows roar. */
    adjFrom?: number
    roar?: boolean
  }
}
declare module '../../../core/content/heroes.ts' {
  interface CharDef {
    /** The basic attack at one, two and three steps. */
    vrakmor?: AbilityDef[]
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** own: his numbers; whether the roars outlive this turn. */
    drefleduxK(): Partial<DragonNumbers>
    keepRoar(): boolean
  }
}
